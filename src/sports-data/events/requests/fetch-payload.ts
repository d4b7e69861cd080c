import type { UnknownAction } from '@reduxjs/toolkit';
import type { EventsApi } from '@/api';
import type { ErrorPayload } from '@/api/errors';
import type { Event, EventsPage } from '@/api/models/events';
import type { EventsRequest, FetchOptions } from './events-request';

/**
 * Functions that create the actions to dispatch after a request has succeeded or failed. For a repeated request, pass
 * the same functions again. With different functions, the app would treat it as another request, and send it although
 * an equal one is running.
 */
export interface SideEffects<Result> {
  onSuccess?(result: Result): UnknownAction;
  onError?(error: ErrorPayload): UnknownAction;
}

export interface FetchPayload<Request, Result> {
  reqData: Request;
  sideEffects?: SideEffects<Result>;
  /** What to load in addition to the events. By default, only the logos of their competitors are loaded. */
  params?: FetchOptions;
}

export const defaultParams: FetchOptions = { withCompetitorsLogo: true, withLinkedEvents: false };

export interface EventsResult {
  reqData: EventsRequest;
  resData: EventsPage;
  responseInfo: {
    headers: unknown;
    /** When the request was sent, by the device's clock. */
    requestedAt: number;
  };
}
export type FetchEventsPayload = FetchPayload<EventsRequest, EventsResult>;

/**
 * @kept Not used by this app, but by other apps that share this code and have separate lists of events that the server
 * has marked as important ("top"). Returns the request for the live ones, or for the upcoming ones with `live: false`.
 */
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
  /**
   * Requests the current position in the event's stream of odds ("cursor"), so that the stream can continue from there.
   */
  withCursor?: boolean;
}
export interface EventResult {
  reqData: EventRequest;
  resData: Event & { eventId: number; cursor?: string };
}
export type FetchEventPayload = FetchPayload<EventRequest, EventResult>;
