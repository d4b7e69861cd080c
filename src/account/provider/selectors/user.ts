import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { selectRefreshToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import { initialState } from '../state';
import { selectData, selectLayout } from './data';

/** The signed-in user. Absent for guests, and until the profile has loaded. */
export const selectAccountUser = (state: RootState) => selectData(state).user.entry;
/** True if nobody is signed in. False for a signed-in user whose profile is still loading. */
export const selectIsGuest = (state: RootState) => !selectAccountUser(state) && !selectRefreshToken(state);
/** True if somebody is signed in, but the profile or the account is still loading. */
export const selectIsUserAwaited = (state: RootState) =>
  !!selectRefreshToken(state) && !(selectAccountUser(state) && selectData(state).defaultAccount.entry?.id);

/**
 * The number of log-outs since the app started. If it changes, the data that was requested before belongs to another
 * user.
 */
export const selectLogOutCount = (state: RootState) => (state.accountProvider ?? initialState).logOutCount;

export const selectFetchUserRequest = (state: RootState) => selectData(state).user.fetchItem;
export const selectUserFetchState = selectFetchUserRequest;
export const selectUserLoading = (state: RootState) => selectUserFetchState(state).loading;
/** @kept Not used by this app, but by other apps that share this code and wait until the profile has loaded. */
export const selectUserLoaded = (state: RootState) => selectUserFetchState(state).loaded;
export const selectUserError = (state: RootState) => selectUserFetchState(state).error;
/** @kept Not used by this app, but by other apps that share this code and use the older selector name. */
export const selectAccountUserFetchItemError = selectUserError;

/**
 * @kept Not used by this app, but by other apps that share this code and hide withdrawals from users who may not
 * withdraw.
 */
export const selectIsUserWithdrawalBlocked = (state: RootState) =>
  selectAccountUser(state)?.constraints?.withdrawalBlocked;

export const getIsCodesTypeform = (state: RootState) => selectAccountUser(state)?.tag_codes;
/**
 * @kept Not used by this app, but by other apps that share this code and offer each user certain surveys. Returns the
 * codes of these surveys.
 */
export const selectIsCodesTypeform = createSelector(
  [getIsCodesTypeform],
  (codes): readonly (string | undefined)[] => codes?.map((code) => code.split('__')[1]) ?? EMPTY_ARRAY,
);

/** @kept Not used by this app, but by other apps that share this code and in which users can delete their account. */
export const selectDeleteStatus = (state: RootState) => selectData(state).user.deleteStatus;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns which modal is open: for example the
 * log-in or the sign-up, or null if there is none.
 */
export const selectTypeAuthModal = (state: RootState) => selectLayout(state).typeAuthModal;
/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether the modal about a successful
 * sign-up is open.
 */
export const selectShowIsSuccessSignUpModal = (state: RootState) => selectLayout(state).isSuccessSignUpModal;
/** @kept Not used by this app, but by other apps that share this code and show surveys as modals. */
export const selectIsDisplayTypeformModal = (state: RootState) => selectLayout(state).isDisplayTypeformModal;

/** @kept Not used by this app, but by other apps that share this code and use the older selector names. */
export {
  selectAccountUser as getAccountUser,
  selectAccountUserFetchItemError as getAccountUserFetchItemError,
  selectDeleteStatus as getDeleteStatus,
  selectFetchUserRequest as getFetchUserRequest,
  selectIsDisplayTypeformModal as getIsDisplayTypeformModal,
  selectShowIsSuccessSignUpModal as getShowIsSuccessSignUpModal,
  selectTypeAuthModal as getTypeAuthModal,
};
