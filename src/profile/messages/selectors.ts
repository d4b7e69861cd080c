import { createSelector } from '@reduxjs/toolkit';
import { getValues, type RootState } from '@/core/store';
import { type ENotificationLayouts, initialState } from './state';

const selectSlice = (state: RootState) => state.messagesProvider ?? initialState;
const selectPage = (state: RootState) => selectSlice(state).layout.notificationsPage;
const selectPanel = (state: RootState) => selectSlice(state).layout.notificationsPanel;

export const getMessages = (state: RootState) => selectSlice(state).data.entries;
export const getMessagesIds = (state: RootState, layoutType: ENotificationLayouts) =>
  selectSlice(state).layout[layoutType].ids;
/**
 * @kept Not used by this app, but by other apps that share this code and need the bookmaker's messages to the user, not
 * only their ids.
 */
export const selectMessages = createSelector([getMessagesIds, getMessages], getValues);

export const getMessagesPageHasMore = (state: RootState) => selectPage(state).hasMore;
export const getMessagesPagePagination = (state: RootState) => selectPage(state).pagination;
export const getMessagesPageFetchItems = (state: RootState) => selectPage(state).fetchItems;
/**
 * @kept Not used by this app, but by other apps that share this code and show messages in a side panel. True if the
 * server has more messages than this panel has loaded.
 */
export const getMessagesPanelHasMore = (state: RootState) => selectPanel(state).hasMore;
/**
 * @kept Not used by this app, but by other apps that share this code and show messages in a side panel. Returns which
 * messages the panel requested last, for example the first ten.
 */
export const getMessagesPanelPagination = (state: RootState) => selectPanel(state).pagination;
/**
 * @kept Not used by this app, but by other apps that share this code and show messages in a side panel. Returns whether
 * the panel's messages are loading, and the error if the request failed.
 */
export const getMessagesPanelFetchItems = (state: RootState) => selectPanel(state).fetchItems;

export const selectNotificationCounts = (state: RootState) => selectSlice(state).data.counts.data;
/**
 * @kept Not used by this app, but by other apps that share this code and know `selectNotificationCounts` by this name.
 */
export { selectNotificationCounts as getNotificationCounts };

/** Returns the number of all unread messages, or undefined until the server has sent it. */
export const selectNotificationGeneralUnread = createSelector(
  [selectNotificationCounts],
  ({ broadcast_unread, direct_unread }) =>
    broadcast_unread === undefined || direct_unread === undefined
      ? undefined
      : broadcast_unread + direct_unread,
);
