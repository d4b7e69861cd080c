import { createSelector } from '@reduxjs/toolkit';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { selectRefreshToken } from '@/core/storage';
import type { RootState } from '@/core/store';
import { initialState } from '../state';
import { selectData, selectLayout } from './data';

/** The signed-in user, as soon as his profile could be read. */
export const selectAccountUser = (state: RootState) => selectData(state).user.entry;
/** Nobody is signed in. A user whose profile hasn't come yet is no guest. */
export const selectIsGuest = (state: RootState) => !selectAccountUser(state) && !selectRefreshToken(state);
/** Somebody is signed in, but who he is or what he has isn't known yet. */
export const selectIsUserAwaited = (state: RootState) =>
  !!selectRefreshToken(state) && !(selectAccountUser(state) && selectData(state).defaultAccount.entry?.id);

/** Tells the time of one user from that of the next, whatever else of them is known. */
export const selectLogOutCount = (state: RootState) => (state.accountProvider ?? initialState).logOutCount;

export const selectFetchUserRequest = (state: RootState) => selectData(state).user.fetchItem;
export const selectUserFetchState = selectFetchUserRequest;
export const selectUserLoading = (state: RootState) => selectUserFetchState(state).loading;
/** @kept */
export const selectUserLoaded = (state: RootState) => selectUserFetchState(state).loaded;
export const selectUserError = (state: RootState) => selectUserFetchState(state).error;
/** @kept */
export const selectAccountUserFetchItemError = selectUserError;

/** @kept */
export const selectIsUserWithdrawalBlocked = (state: RootState) =>
  selectAccountUser(state)?.constraints?.withdrawalBlocked;

export const getIsCodesTypeform = (state: RootState) => selectAccountUser(state)?.tag_codes;
/** @kept The surveys that are meant for the user. */
export const selectIsCodesTypeform = createSelector(
  [getIsCodesTypeform],
  (codes): readonly (string | undefined)[] => codes?.map((code) => code.split('__')[1]) ?? EMPTY_ARRAY,
);

/** @kept */
export const selectDeleteStatus = (state: RootState) => selectData(state).user.deleteStatus;

/** @kept */
export const selectTypeAuthModal = (state: RootState) => selectLayout(state).typeAuthModal;
/** @kept */
export const selectShowIsSuccessSignUpModal = (state: RootState) => selectLayout(state).isSuccessSignUpModal;
/** @kept */
export const selectIsDisplayTypeformModal = (state: RootState) => selectLayout(state).isDisplayTypeformModal;

/** @kept */
export {
  selectAccountUser as getAccountUser,
  selectAccountUserFetchItemError as getAccountUserFetchItemError,
  selectDeleteStatus as getDeleteStatus,
  selectFetchUserRequest as getFetchUserRequest,
  selectIsDisplayTypeformModal as getIsDisplayTypeformModal,
  selectShowIsSuccessSignUpModal as getShowIsSuccessSignUpModal,
  selectTypeAuthModal as getTypeAuthModal,
};
