import type { EventsPage } from '@/api/models/events';
import type { PaginationKeyDirection } from '@/core/wire';
import type { EventsRequest } from '../requests/events-request';

export interface EventListPage {
  loading: boolean;
  /** True while the events on this page of the list are being loaded again, to update them. */
  polling: boolean;
  eventIds: number[];
  /** The keys with which the app requests the previous and the next page of this event list. */
  paginationKeyBackward?: string | null;
  paginationKeyForward?: string | null;
  /** The key with which this page was requested from the server. Undefined for the first page of a list. */
  paginationKey?: string | null;
  paginationKeyDirection?: PaginationKeyDirection | null;
}

export interface EventListFilters extends Pick<EventsRequest, 'searchQuery' | 'sportIds' | 'tagIds'> {
  /**
   * When the events start. A number means a period in hours from now, such as 2, or -2 for the last two hours. A text
   * means a whole day and begins with the number of days from today, such as "1-" for tomorrow.
   */
  period?: number | string;
}

export interface EventListRequest extends EventsRequest {
  scheduledFromNow?: boolean;
  scheduledToNow?: boolean;
}

/**
 * @kept Not used by this app, but by other apps that share this code and load event lists page by page. The state of an
 * event list. `page1` and `page2` are the two neighbouring pages of the list to which the user has scrolled.
 */
export interface EventListState {
  /** The parameters with which the events of this list are requested from the server. */
  config: EventListRequest;
  filters: EventListFilters;
  /**
   * The user has scrolled to two neighbouring pages of the list, `page1` and `page2`. This is the number of the first
   * of them, counted from 0.
   */
  page1Number: number;
  page2Number: number;
  page1: EventListPage;
  page2: EventListPage;
  /** The earlier pages of the list, which the user has scrolled past. */
  inactivePages: EventListPage[];
  /** Contains the ids of all events on the earlier pages of the list, which the user has scrolled past. */
  before: EventListPage;
}

/** A page of an event list as the server sent it, and the parameters of the request. */
export interface LoadedPage {
  reqData: Pick<EventsRequest, 'pageKey' | 'pageKeyDirection'>;
  resData: EventsPage;
}

export const emptyEventListPage: EventListPage = { loading: false, polling: false, eventIds: [] };

export const eventListDefaultFilters: EventListFilters = {};
