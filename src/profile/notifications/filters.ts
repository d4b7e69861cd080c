import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';
import type { MessagesQuery } from '../messages/slice';

/** @kept Not used by this app, but by other apps that share this code and have a separate tab for unread messages. */
export const EENotificationTabs = namesOf('ALL', 'UNREAD');

/** The parameters of a request for all of the user's messages, or only for unread ones. */
export const PARTICULAR_FETCH_MESSAGE_PROPS: Record<keyof typeof EENotificationTabs, MessagesQuery> = {
  ALL: {},
  UNREAD: { direct: true, read: false },
};

/** @kept The filters for the list of messages. Not used by this app, but by other apps that share this code. */
export const ENotificationsFilters = namesOf('ALL', 'BETS', 'NEWS', 'PROMO');

/**
 * @kept The titles of the filters for the list of messages. Not used by this app, but by other apps that share this
 * code.
 */
export const NotificationsFiltersTitle: Record<keyof typeof ENotificationsFilters, TextKey> = {
  ALL: 'all',
  BETS: 'bets_capital',
  NEWS: 'news',
  PROMO: 'promo',
};
