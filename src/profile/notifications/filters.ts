import { namesOf } from '@/core/utils/names-of';
import type { MessagesQuery } from '../messages/slice';

export const EENotificationTabs = namesOf('ALL', 'UNREAD');
export type EENotificationTabs = keyof typeof EENotificationTabs;

/** What each tab asks for beside the page. */
export const PARTICULAR_FETCH_MESSAGE_PROPS: Record<EENotificationTabs, MessagesQuery> = {
  ALL: {},
  UNREAD: { direct: true, read: false },
};
