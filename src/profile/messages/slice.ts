import { accountProviderActions } from '@/account/provider/slice';
import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { NotificationCounts, NotificationMessage } from '@/api/models/content';
import type { OffsetPage } from '@/api/models/lists';
import { createSlice, type PayloadAction, toIdsArray } from '@/core/store';
import {
  type ENotificationLayouts,
  FIRST_PAGE,
  initialState,
  type MessagesPagination,
  type MessagesState,
  sliceKey,
} from './state';

/**
 * @kept Not used by this app, but by other apps that share this code. They need these values to set up their Redux
 * store.
 */
export { initialState, sliceKey } from './state';

export interface MessagesQuery extends Partial<MessagesPagination> {
  /** Requests only messages since this date, in the format ISO 8601. An empty text means no limit. */
  from?: string;
  to?: string;
  direct?: boolean;
  read?: boolean;
}

type MessagesPage = OffsetPage<NotificationMessage>;
interface OfLayout {
  layoutType: ENotificationLayouts;
}
interface Failure {
  errorData: ErrorPayload;
}

const setIsRead = ({ data }: MessagesState, id: string | number, isRead: boolean) => {
  const message = data.entries[id];
  if (message) message.isRead = isRead;
};

/** Holds the messages for the user, and the number of unread ones. */
export const { actions: messagesProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchMessages: ({ layout }, { payload }: PayloadAction<{ req: MessagesQuery } & OfLayout>) =>
      startRequest(layout[payload.layoutType].fetchItems),
    fetchMessagesToGeneral: ({ data }, _: PayloadAction<{ reqFetchParams: MessagesQuery } & OfLayout>) =>
      startRequest(data.fetchItems),
    fetchMessagesToGeneralSuccess: ({ data }, { payload }: PayloadAction<MessagesPage & OfLayout>) => {
      endRequest(data.fetchItems);
      for (const item of payload.items) data.entries[item.id] = { ...item, isRead: !!item.read_at };
    },
    fetchMessagesToGeneralError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(data.fetchItems, payload),
    fetchMessageSuccess: ({ layout }, { payload }: PayloadAction<{ resData: MessagesPage } & OfLayout>) => {
      const listed = layout[payload.layoutType];
      endRequest(listed.fetchItems);
      listed.hasMore = payload.resData.hasMore;
      // Remove duplicates. If a new message arrives between two requests, the last message of one page is also on the next
      // page.
      listed.ids = [...new Set([...listed.ids, ...toIdsArray(payload.resData.items)])];
    },
    fetchMessageError: ({ layout }, { payload }: PayloadAction<Failure & OfLayout>) =>
      endRequest(layout[payload.layoutType].fetchItems, payload.errorData),
    clearMessages: ({ layout }, { payload }: PayloadAction<OfLayout>) => {
      const listed = layout[payload.layoutType];
      listed.ids = [];
      // Keep the `pagination` object and change only its fields, because a new object would cause another request.
      listed.pagination.offset = FIRST_PAGE.offset;
      listed.pagination.limit = FIRST_PAGE.limit;
    },
    setPaginationPage: ({ layout }, { payload }: PayloadAction<Partial<MessagesPagination>>) => {
      Object.assign(layout.notificationsPage.pagination, payload);
    },
    /** @kept This app never dispatches this action. */
    setPaginationPanel: ({ layout }, { payload }: PayloadAction<Partial<MessagesPagination>>) => {
      Object.assign(layout.notificationsPanel.pagination, payload);
    },

    fetchCountNotifications: ({ data }) => startRequest(data.counts.fetchItems),
    fetchCountNotificationsSuccess: (
      { data: { counts } },
      { payload }: PayloadAction<NotificationCounts>,
    ) => {
      endRequest(counts.fetchItems);
      counts.data = payload;
    },
    fetchCountNotificationsError: ({ data }, { payload }: PayloadAction<ErrorPayload>) =>
      endRequest(data.counts.fetchItems, payload),

    /** Marks a message as read before the server has confirmed it. `setReadMessageError` undoes this. */
    setReadMessage: (state, { payload }: PayloadAction<{ messageId: string | number }>) => {
      startRequest(state.data.fetchReadMessage);
      setIsRead(state, payload.messageId, true);
    },
    setReadMessageSuccess: ({ data }) => endRequest(data.fetchReadMessage),
    setReadMessageError: (state, { payload }: PayloadAction<Failure & { messageId: string | number }>) => {
      endRequest(state.data.fetchReadMessage, payload.errorData);
      setIsRead(state, payload.messageId, false);
    },
    setReadMessages: ({ data }) => startRequest(data.setReadMessages),
    setReadMessagesSuccess: ({ data }) => {
      endRequest(data.setReadMessages);
      for (const message of Object.values(data.entries)) message.isRead = true;
    },
    setReadMessagesError: ({ data }, { payload }: PayloadAction<Failure>) =>
      endRequest(data.setReadMessages, payload.errorData),
  },
  extraReducers: (builder) => {
    builder.addCase(accountProviderActions.resetUser, () => initialState);
  },
});
