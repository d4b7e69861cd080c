import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';
import type { MessagesQuery } from '../messages/slice';

/** @kept For clients with a separate tab for unread messages. */
export const EENotificationTabs = namesOf('ALL', 'UNREAD');

/** The filters that each tab adds to its requests. */
export const PARTICULAR_FETCH_MESSAGE_PROPS: Record<keyof typeof EENotificationTabs, MessagesQuery> = {
  ALL: {},
  UNREAD: { direct: true, read: false },
};

/** @kept For clients that filter messages by their kind. */
export const ENotificationsFilters = namesOf('ALL', 'BETS', 'NEWS', 'PROMO');

/** @kept For clients that filter messages by their kind. */
export const NotificationsFiltersTitle: Record<keyof typeof ENotificationsFilters, TextKey> = {
  ALL: 'all',
  BETS: 'bets_capital',
  NEWS: 'news',
  PROMO: 'promo',
};
