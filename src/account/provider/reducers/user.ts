import type { ErrorPayload } from '@/api/errors';
import type { Client } from '@/api/models/account';
import type { PayloadAction } from '@/core/store';
import type { EAuthPagesAndModal } from '../../vocabulary';
import { type AccountState, initialState } from '../state';
import { end, start } from './requests';

export const userReducers = {
  getUser: ({ data }: AccountState, _action: PayloadAction<{ type?: EAuthPagesAndModal }>) =>
    start(data.user.fetchItem),
  getUserSuccess: ({ data: { user } }: AccountState, { payload }: PayloadAction<{ user?: Client }>) => {
    user.entry = payload.user;
    end(user.fetchItem);
    user.fetchItem.loaded = true;
  },
  getUserError: ({ data: { user } }: AccountState, { payload }: PayloadAction<ErrorPayload>) => {
    end(user.fetchItem, payload);
    user.fetchItem.loaded = true;
  },
  getUserAfterSuccessSignUp: () => {},
  updateUser: ({ data }: AccountState, { payload }: PayloadAction<Client>) => {
    data.user.entry = payload;
  },
  /** The user has logged out. Every slice that holds something of a user's answers this action and forgets it. */
  resetUser: (state: AccountState) => {
    state.data = initialState.data;
  },

  deleteAccount: ({ data }: AccountState) => {
    data.user.deleteStatus.loading = true;
  },
  deleteAccountSuccess: ({ data }: AccountState) => end(data.user.deleteStatus),
  deleteAccountError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    end(data.user.deleteStatus, payload),

  setTypeAuthModal: ({ layout }: AccountState, { payload }: PayloadAction<EAuthPagesAndModal | null>) => {
    layout.typeAuthModal = payload;
  },
  setIsShowSuccessSignUpModal: ({ layout }: AccountState, { payload }: PayloadAction<boolean>) => {
    layout.isSuccessSignUpModal = payload;
  },
  setIsDisplayTypeformModal: ({ layout }: AccountState, { payload }: PayloadAction<boolean>) => {
    layout.isDisplayTypeformModal = payload;
  },
};
