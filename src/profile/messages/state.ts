import { type RequestState, requestInitialState } from '@/api/errors';
import type { NotificationCounts, NotificationMessage } from '@/api/models/content';

/** The bookmaker's messages to the user can be listed on a page or in a panel. This app only has the page. */
export const ENotificationLayouts = {
  NOTIFICATIONS_PAGE: 'notificationsPage',
  NOTIFICATIONS_PANEL: 'notificationsPanel',
} as const;
export type ENotificationLayouts = (typeof ENotificationLayouts)[keyof typeof ENotificationLayouts];

export interface StoredMessage extends NotificationMessage {
  isRead: boolean;
}

export interface MessagesPagination {
  offset: number;
  limit: number;
}

interface MessagesLayout {
  fetchItems: RequestState;
  hasMore: boolean;
  ids: (string | number)[];
  /** Which messages the app requested last. `offset` is the position of the first one in the server's list. */
  pagination: MessagesPagination;
}

export interface MessagesState {
  data: {
    fetchItems: RequestState;
    fetchReadMessage: RequestState;
    setReadMessages: RequestState;
    entries: Record<string, StoredMessage>;
    counts: { fetchItems: RequestState; data: Partial<NotificationCounts> };
  };
  layout: Record<ENotificationLayouts, MessagesLayout>;
}

declare module '@/core/store/root-state' {
  interface RootState {
    messagesProvider: MessagesState;
  }
}

export const sliceKey = 'messagesProvider';

export const FIRST_PAGE: MessagesPagination = { offset: 0, limit: 10 };

const emptyLayout: MessagesLayout = {
  fetchItems: requestInitialState,
  hasMore: false,
  ids: [],
  pagination: FIRST_PAGE,
};

export const initialState: MessagesState = {
  data: {
    fetchItems: requestInitialState,
    fetchReadMessage: requestInitialState,
    setReadMessages: requestInitialState,
    entries: {},
    counts: { fetchItems: requestInitialState, data: {} },
  },
  layout: { notificationsPage: emptyLayout, notificationsPanel: emptyLayout },
};
