import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';
import type { MessagesQuery } from '../messages/slice';

/** @kept */
export const EENotificationTabs = namesOf('ALL', 'UNREAD');

/** What each tab asks for beside the page. */
export const PARTICULAR_FETCH_MESSAGE_PROPS: Record<keyof typeof EENotificationTabs, MessagesQuery> = {
  ALL: {},
  UNREAD: { direct: true, read: false },
};

/** @kept Kinds of messages. */
export const ENotificationsFilters = namesOf('ALL', 'BETS', 'NEWS', 'PROMO');

/** @kept */
export const NotificationsFiltersTitle: Record<keyof typeof ENotificationsFilters, TextKey> = {
  ALL: 'all',
  BETS: 'bets_capital',
  NEWS: 'news',
  PROMO: 'promo',
};
