import { buffers, type EventChannel, eventChannel } from 'redux-saga';
import type { ErrorPayload } from '@/api/errors';
import type { Reading } from '@/api/records';
import { parseAnswer } from '@/api/records/parse-answer';
import { receive } from '@/api/records/receive';
import { eventMonitoring } from '@/core/monitoring';
import { call, take } from '@/core/store/effects';
import type { EventSource, EventSourceEvent } from '@/platform/event-source';

/** The states of a stream as its workflow records them. */
export const EEventMessageSSEType = {
  CLOSED: 'closed',
  PENDING: 'pending',
  CONNECTED: 'connected',
  OPEN: 'open',
  MESSAGE: 'message',
  ERROR: 'error',
} as const;
export type EEventMessageSSEType = (typeof EEventMessageSSEType)[keyof typeof EEventMessageSSEType];

export interface StreamStatus {
  type: EEventMessageSSEType;
  error: ErrorPayload | null;
}

export const initialStatusSSE: StreamStatus = { type: EEventMessageSSEType.CLOSED, error: null };

/**
 * Turns an event source into a channel that a workflow waits on. What comes while the workflow is busy waits in
 * line; once the channel is closed that is dropped too, or an old stream's odds would follow the new one's.
 */
export const subscribeToSSE = (source: EventSource): EventChannel<EventSourceEvent> => {
  const waiting = buffers.expanding<EventSourceEvent>();
  return eventChannel((emit) => {
    for (const type of ['open', 'error', 'message', 'pending'] as const) source.addEventListener(type, emit);
    return () => {
      source.close();
      waiting.flush();
    };
  }, waiting);
};

/**
 * Hands each event to the handler, with what can be used of its text. A message that isn't JSON or can't be applied is
 * dropped: the next one may be good. Ends with the channel.
 */
export function* readStream<Message>(
  channel: EventChannel<EventSourceEvent>,
  read: Reading<Message>,
  handle: (type: EventSourceEvent['type'], message?: Message, heardAt?: number) => unknown,
) {
  for (;;) {
    const { type, data, heardAt } = yield* take(channel);
    try {
      const message = data ? receive('A message', read, parseAnswer(data)) : undefined;
      if (data && !message) throw new Error('Not a message');
      yield call(handle, type, message, heardAt);
    } catch {
      eventMonitoring.reportLogError('A message of an update stream was dropped');
    }
  }
}
