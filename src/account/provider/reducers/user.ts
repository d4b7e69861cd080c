import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { Client } from '@/api/models/account';
import type { PayloadAction } from '@/core/store';
import type { EAuthPagesAndModal } from '../../vocabulary';
import { type AccountState, initialState } from '../state';

export const userReducers = {
  getUser: ({ data }: AccountState, _action: PayloadAction<{ type?: EAuthPagesAndModal }>) =>
    startRequest(data.user.fetchItem),
  getUserSuccess: (
    { data: { user, authentication } }: AccountState,
    { payload }: PayloadAction<{ user?: Client }>,
  ) => {
    if (payload.user?.verification_status !== user.entry?.verification_status)
      authentication.submissionCount = 0;
    user.entry = payload.user;
    endRequest(user.fetchItem);
    user.fetchItem.loaded = true;
  },
  getUserError: ({ data: { user } }: AccountState, { payload }: PayloadAction<ErrorPayload>) => {
    endRequest(user.fetchItem, payload);
    user.fetchItem.loaded = true;
  },
  /** @kept This app never dispatches this action. */
  getUserAfterSuccessSignUp: () => {},
  /** @kept This app never dispatches this action. */
  updateUser: ({ data }: AccountState, { payload }: PayloadAction<Client>) => {
    data.user.entry = payload;
  },
  /** Removes all data of the user after a log-out. Every slice with personal data handles this action too. */
  resetUser: (state: AccountState) => {
    state.data = initialState.data;
    state.logOutCount += 1;
  },

  /** @kept This app never dispatches this action. */
  deleteAccount: ({ data }: AccountState) => {
    data.user.deleteStatus.loading = true;
  },
  deleteAccountSuccess: ({ data }: AccountState) => endRequest(data.user.deleteStatus),
  deleteAccountError: ({ data }: AccountState, { payload }: PayloadAction<ErrorPayload>) =>
    endRequest(data.user.deleteStatus, payload),

  setTypeAuthModal: ({ layout }: AccountState, { payload }: PayloadAction<EAuthPagesAndModal | null>) => {
    layout.typeAuthModal = payload;
  },
  /** @kept This app never dispatches this action. */
  setIsShowSuccessSignUpModal: ({ layout }: AccountState, { payload }: PayloadAction<boolean>) => {
    layout.isSuccessSignUpModal = payload;
  },
  /** @kept This app never dispatches this action. */
  setIsDisplayTypeformModal: ({ layout }: AccountState, { payload }: PayloadAction<boolean>) => {
    layout.isDisplayTypeformModal = payload;
  },
};
