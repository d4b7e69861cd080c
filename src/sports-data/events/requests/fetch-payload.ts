import type { UnknownAction } from '@reduxjs/toolkit';
import type { EventsApi } from '@/api';
import type { ErrorPayload } from '@/api/errors';
import type { Event, EventsPage } from '@/api/models/events';
import type { EventsRequest, FetchOptions } from './events-request';

/**
 * The actions by which whoever asked hears of the answer, once the store has it. A request that a timer repeats
 * passes the same functions each time: they tell it from the requests of others.
 */
export interface SideEffects<Result> {
  onSuccess?(result: Result): UnknownAction;
  onError?(error: ErrorPayload): UnknownAction;
}

export interface FetchPayload<Request, Result> {
  reqData: Request;
  sideEffects?: SideEffects<Result>;
  /** Without them, `defaultParams`. */
  params?: FetchOptions;
}

export const defaultParams: FetchOptions = { withCompetitorsLogo: true, withLinkedEvents: false };

export interface EventsResult {
  reqData: EventsRequest;
  resData: EventsPage;
  responseInfo: {
    headers: unknown;
    /** When the request left, by the device's clock. */
    askedAt: number;
  };
}
export type FetchEventsPayload = FetchPayload<EventsRequest, EventsResult>;

/** @kept The top live events, or with `live: false` the other top ones. */
export const getParamsFetchTopLiveEvents = (changes?: EventsRequest): FetchEventsPayload => ({
  reqData: { live: true, top: true, ...changes },
});

export type ScheduledLiveRequest = NonNullable<Parameters<EventsApi['getScheduledLiveEvents']>[0]>;
export type FetchScheduledLiveEventsPayload = FetchPayload<
  ScheduledLiveRequest,
  Omit<EventsResult, 'reqData' | 'responseInfo'> & { reqData: ScheduledLiveRequest }
>;

export interface EventRequest {
  eventId: number;
  /** Ask from where the updates of the event go on. */
  withCursor?: boolean;
}
export interface EventResult {
  reqData: EventRequest;
  resData: Event & { eventId: number; cursor?: string };
}
export type FetchEventPayload = FetchPayload<EventRequest, EventResult>;
