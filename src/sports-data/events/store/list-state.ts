import type { EventsPage } from '@/api/models/events';
import type { PaginationKeyDirection } from '@/core/wire';
import type { EventsRequest } from '../requests/events-request';

export interface EventListPage {
  loading: boolean;
  /** Being refreshed. */
  polling: boolean;
  eventIds: number[];
  /** The server's keys of the pages before and after this one. */
  paginationKeyBackward?: string | null;
  paginationKeyForward?: string | null;
  /** What this page was asked for by; the first page of a list has none. */
  paginationKey?: string | null;
  paginationKeyDirection?: PaginationKeyDirection | null;
}

export interface EventListFilters extends Pick<EventsRequest, 'searchQuery' | 'sportIds' | 'tagIds'> {
  /** Hours from now, negative ones before it; or "1-…": the whole day so many days from today. */
  period?: number | string;
}

export interface EventListRequest extends EventsRequest {
  scheduledFromNow?: boolean;
  scheduledToNow?: boolean;
}

/** @kept A list of any length of which two pages in a row are held, as a window. */
export interface EventListState {
  /** What every request of the list has in common. */
  config: EventListRequest;
  filters: EventListFilters;
  /** The places of the two pages in the list, from 0. */
  page1Number: number;
  page2Number: number;
  page1: EventListPage;
  page2: EventListPage;
  /** The pages above the window, in the order of the list. */
  inactivePages: EventListPage[];
  /** Holds the ids of the events above the window. */
  before: EventListPage;
}

/** A page as it came, with what it was asked for by. */
export interface LoadedPage {
  reqData: Pick<EventsRequest, 'pageKey' | 'pageKeyDirection'>;
  resData: EventsPage;
}

export const emptyEventListPage: EventListPage = { loading: false, polling: false, eventIds: [] };

export const eventListDefaultFilters: EventListFilters = {};
