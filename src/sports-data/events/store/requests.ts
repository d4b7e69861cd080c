import { type ErrorPayload, endRequest, type RequestState, requestInitialState } from '@/api/errors';
import type { EventsState } from './state';

export const getEventRequest = ({ events }: EventsState, eventId: number): RequestState => {
  events.fetchItem[eventId] ??= { ...requestInitialState };
  return events.fetchItem[eventId];
};

export const endEventRequest = (state: EventsState, eventId: number, error: ErrorPayload | null = null) => {
  const request = getEventRequest(state, eventId);
  endRequest(request, error);
  request.loaded = true;
  return request;
};
