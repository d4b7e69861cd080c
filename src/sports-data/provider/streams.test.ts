import type { EventsUpdateMessage } from '@/api/models/events';
import { CoreConfiguration } from '@/core/config';
import { eventMonitoring } from '@/core/monitoring';
import { cameBack } from '@/core/store/came-back';
import { EventProbabilityTradingStatus, ParameterType } from '@/core/wire';
import type { EventSourceEvent } from '@/platform/event-source';
import { selectEventById } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { createEvent, startEvents } from './testing/server';

jest.spyOn(eventMonitoring, 'reportLogError').mockImplementation();

const { subscribeTopEventsSSE, subscribeEventProbabilitiesSSE, setTopEventsSSEStatus } = actions;

/** The streams that were opened, in their order. */
const start = () => {
  const events = startEvents();
  const streams: {
    query: Record<string, string>;
    path: string;
    isOpen: boolean;
    emit(event: EventSourceEvent): Promise<void>;
    send(message: EventsUpdateMessage): Promise<void>;
  }[] = [];
  jest.spyOn(CoreConfiguration.getInstance().sseBuilder, 'createInstance').mockImplementation((address) => {
    const listeners = new Map<string, (event: EventSourceEvent) => void>();
    const { pathname, searchParams } = new URL(address, 'http://server');
    const emit = async (event: EventSourceEvent) => {
      listeners.get(event.type)?.(event);
      await jest.advanceTimersByTimeAsync(0);
    };
    const stream = {
      path: pathname,
      query: Object.fromEntries(searchParams),
      isOpen: true,
      emit,
      send: (message: EventsUpdateMessage) => emit({ type: 'message', data: JSON.stringify(message) }),
    };
    streams.push(stream);
    return {
      addEventListener: (type, listener) => void listeners.set(type, listener),
      removeAllEventListeners: () => listeners.clear(),
      close: () => {
        stream.isOpen = false;
      },
    };
  });
  const dispatch = async (...sent: Parameters<typeof events.dispatch>[0][]) => {
    for (const action of sent) void events.dispatch(action);
    await jest.advanceTimersByTimeAsync(0);
  };
  const last = () => {
    const stream = streams.at(-1);
    if (!stream) throw new Error('No stream was opened');
    return stream;
  };
  return {
    ...events,
    dispatch,
    streams,
    last,
    home: () => selectEventById(events.state(), 5)?.probabilities?.markets[0]?.probabilities[0]?.odd,
  };
};

const answerWith = (event = createEvent()) => ({
  data: { items: [event] },
  headers: { 'x-cursor': 'new+1' },
});
const stored = actions.fetchEventsSuccess({ resData: answerWith().data, sequence: 1 });
const open = [setTopEventsSSEStatus({ type: 'pending' }), subscribeTopEventsSSE({})];

const moved = (odd: number, timestamp = 2): EventsUpdateMessage => ({
  cursor: `a+${timestamp}`,
  probabilities: {
    eventId: 5,
    version: timestamp,
    timestamp,
    markets: [
      {
        marketId: 102,
        probabilities: [
          {
            eventId: 5,
            outcomeTypeId: 1020,
            virtualMarketId: 102,
            parameters: [],
            odd,
            tradingStatus: EventProbabilityTradingStatus.Trading,
          },
        ],
      },
    ],
  },
});

beforeEach(() => {
  jest.useFakeTimers();
  // Pauses are spread around what they should be: here they are just that.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => jest.useRealTimers());

describe('the stream of top events', () => {
  it('moves odds, through messages that make no sense', async () => {
    const { dispatch, last, home } = start();
    await dispatch(stored, ...open);
    expect(last()).toMatchObject({
      path: '/events/updates',
      query: { cursor: 'null', locale: 'en', top: 'true' },
    });
    await last().send(moved(2.5, 2));
    await last().emit({ type: 'message', data: '{"cursor":"cut sho' });
    await last().send({ statistics: null } as never);
    await last().send(moved(2.6, 3));
    expect(home()).toBe(2.6);
  });

  it('stays closed when nobody wants it', async () => {
    const { dispatch, streams, last } = start();
    await dispatch(subscribeTopEventsSSE({}));
    expect(streams).toHaveLength(0);
    await dispatch(...open);
    await last().emit({ type: 'error' });
    await dispatch(actions.unsubscribeTopEventsSSE());
    await jest.advanceTimersByTimeAsync(10_000);
    expect(streams.map(({ isOpen }) => isOpen)).toEqual([false]);
  });

  it('asks for a new position after each loss, and waits for longer each time', async () => {
    const { api, dispatch, streams, last } = start();
    let position = 0;
    api.getEvents.mockImplementation(async () => {
      position += 1;
      return { ...answerWith(), headers: { 'x-cursor': `new+${position}` } };
    });
    await dispatch(stored, ...open);
    const fail = async (wait: number) => {
      await last().emit({ type: 'open' });
      await last().emit({ type: 'error' });
      const { length } = streams;
      await jest.advanceTimersByTimeAsync(wait - 1);
      expect(streams).toHaveLength(length);
      await jest.advanceTimersByTimeAsync(1);
      return streams.length - length;
    };
    expect(await fail(1000)).toBe(1);
    expect(await fail(3000)).toBe(1);
    await last().send(moved(2.5));
    for (const wait of [1000, 3000, 5000, 7000, 9000]) expect(await fail(wait)).toBe(1);
    const positions = streams.map(({ query }) => query.cursor);
    expect(positions).not.toContain('a+2');
    expect(new Set(positions).size).toBe(streams.length);
  });

  it('is opened less and less often while it stays refused, and at once when the user returns', async () => {
    const { api, dispatch, streams, last } = start();
    await dispatch(stored, actions.setCursorTopEvents({ cursor: 'a+1' }), ...open);
    const countOpened = async (minutes: number) => {
      const { length } = streams;
      for (let second = 0; second < minutes * 60; second++) {
        if (last().isOpen) await last().emit({ type: 'error' });
        // A poll.
        if (second % 5 === 0) await dispatch(actions.setCursorTopEvents({ cursor: `a+${second}` }));
        await jest.advanceTimersByTimeAsync(1000);
      }
      return streams.length - length;
    };
    const [first, ...later] = [await countOpened(1), await countOpened(5), await countOpened(10)];
    expect(first).toBeLessThan(8);
    expect(Math.max(...later)).toBeLessThan(5);
    expect(api.getEvents).not.toHaveBeenCalled();
    await last().emit({ type: 'error' });
    const { length } = streams;
    await dispatch(cameBack());
    expect(streams).toHaveLength(length + 1);
  });

  it('loads the events anew when the server asks for it, those that may have ended too', async () => {
    const { api, dispatch, last, home, streams } = start();
    await dispatch(stored, ...open);
    api.getEvents.mockResolvedValue(answerWith(createEvent({ home: 4, version: 2 })));
    await last().send({ cursor: 'b+1', reload_info: { id: 42 } });
    expect(api.getEvents.mock.calls.map(([{ live, ids }]) => live ?? ids)).toEqual([true, false, [5]]);
    expect(home()).toBe(4);
    expect(last().query).toMatchObject({ cursor: 'new+1', 'reload-ids-to-skip': '42' });
    expect(streams.map(({ isOpen }) => isOpen)).toEqual([false, true]);
  });

  it('loads the events anew after a long absence, instead of playing all that was missed', async () => {
    const { api, dispatch, last } = start();
    api.getEvents.mockResolvedValue(answerWith());
    await dispatch(stored, ...open);
    await last().send(moved(2.5));
    await dispatch(actions.resubscribeTopEventsSSE({}));
    expect(last().query.cursor).toBe('a+2');
    await jest.advanceTimersByTimeAsync(61_000);
    await dispatch(actions.resubscribeTopEventsSSE({}));
    expect(last().query.cursor).toBe('new+1');
  });

  it('fetches an event that it tells of some time later, once for all messages, and loses none of them', async () => {
    const { api, dispatch, last, home } = start();
    await dispatch(...open);
    await last().send({ event: { ...createEvent(), outcomesCount: null } });
    const sendFor = async (seconds: number) => {
      for (let passed = 0; passed < seconds; passed++) {
        await jest.advanceTimersByTimeAsync(1000);
        await last().send(moved(2.4));
      }
      return api.getEvent.mock.calls.length;
    };
    api.getEvent.mockRejectedValueOnce(new Error('down'));
    expect([await sendFor(14), await sendFor(10), await sendFor(10)]).toEqual([0, 1, 1]);
    let answer = (_: unknown) => {};
    api.getEvent.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    expect(await sendFor(20)).toBe(2);
    await last().send(moved(2.5));
    expect(api.getEvent).toHaveBeenCalledTimes(2);
    answer({ data: createEvent(), headers: {} });
    await jest.advanceTimersByTimeAsync(0);
    expect(home()).toBe(2.5);
  });
});

describe("the stream of an event's odds", () => {
  const subscribe = subscribeEventProbabilitiesSSE({ eventId: 5 });
  const startWithEvent = () => {
    const events = start();
    events.setLists();
    events.api.getEvent.mockImplementation(async () => ({
      data: createEvent(),
      headers: { 'x-cursor': 'a+1' },
    }));
    return events;
  };

  it('moves the odds on the page, one market at a time', async () => {
    const { dispatch, last, page, outcomes } = startWithEvent();
    await dispatch(subscribe);
    expect(last()).toMatchObject({ path: '/events/5/probabilities/updates', query: { cursor: 'a+1' } });
    const before = outcomes().markets;
    await last().send(moved(2.5));
    expect(page()).toEqual(['Kim 2.5', 'Lee 3', 'Over 1.9', 'Under 1.9']);
    expect(outcomes().markets[101]).toBe(before[101]);
  });

  it.each([
    [
      'shows the odd on a player who is new once his name has come, as it is by then',
      false,
      ['Kim 2', 'Park 7.5', 'Lee 3', 'Over 1.9', 'Under 1.9'],
    ],
    ['shows no such odd when its market was taken away meanwhile', true, ['Over 1.9', 'Under 1.9']],
  ])('%s', async (_, isExcluded, shown) => {
    const { api, dispatch, last, page } = startWithEvent();
    const names: ((answer: unknown) => void)[] = [];
    api.getPlayers.mockImplementation(() => new Promise((resolve) => names.push(resolve)));
    const onPlayer = (odd: number) => {
      const message = moved(odd);
      const [probability] = message.probabilities?.markets[0]?.probabilities ?? [];
      if (probability) probability.parameters = [{ type: ParameterType.PlayerId, value: '9' }];
      return message;
    };
    await dispatch(subscribe);
    await last().send(onPlayer(7));
    await last().send(onPlayer(7.5));
    expect(page()).toHaveLength(4);
    expect(names).toHaveLength(1);
    const excluding = onPlayer(7.5);
    const [market] = excluding.probabilities?.markets ?? [];
    if (market && isExcluded) market.originalCategoryExcluded = true;
    await last().send(excluding);
    names[0]?.({ data: { items: [{ id: 9, name: 'Park' }] } });
    await jest.advanceTimersByTimeAsync(0);
    expect(page()).toEqual(shown);
  });

  it.each(['names of players', 'answer', 'answer without times'])(
    'keeps the odds of a message when late %s come',
    async (late) => {
      const { api, dispatch, last, page } = startWithEvent();
      const event = createEvent();
      const [first] = event.probabilities?.markets[1]?.probabilities ?? [];
      if (first) first.parameters = [{ type: ParameterType.PlayerId, value: '9' }];
      api.getEvent.mockResolvedValue({ data: event, headers: { 'x-cursor': 'a+1' } });
      let bringNames = (_: unknown) => {};
      api.getPlayers.mockReturnValue(new Promise((resolve) => (bringNames = resolve)));
      await dispatch(subscribe);
      let bringEvent = (_: unknown) => {};
      api.getEvent.mockReturnValue(new Promise((resolve) => (bringEvent = resolve)));
      await dispatch(actions.fetchEvent({ reqData: { eventId: 5 } }));

      const hasTimes = late !== 'answer without times';
      const message = moved(2.5, 3);
      if (message.probabilities && !hasTimes) delete message.probabilities.timestamp;
      await last().send(message);
      // Other odds had moved since the first answer.
      const probabilities = event.probabilities && {
        ...event.probabilities,
        version: 2,
        timestamp: hasTimes ? 2 : undefined,
      };
      if (late !== 'names of players') bringEvent({ data: { ...event, probabilities }, headers: {} });
      else bringNames({ data: { items: [{ id: 9, name: 'Park' }] } });
      await jest.advanceTimersByTimeAsync(0);
      expect(page()[0]).toBe('Kim 2.5');
      expect(page()).toHaveLength(late === 'names of players' ? 4 : 3);
    },
  );

  it('hears no more of the last stream while it begins anew', async () => {
    const { api, dispatch, streams } = startWithEvent();
    await dispatch(subscribe);
    api.getEvent.mockReturnValueOnce(new Promise(() => {}));
    await dispatch(subscribe);
    expect(streams.map(({ isOpen }) => isOpen)).toEqual([false]);
  });

  it('takes all odds anew when the names have changed', async () => {
    const { dispatch, last, page, setLists } = startWithEvent();
    await dispatch(subscribe);
    setLists('Больше');
    await last().send(moved(2.5));
    expect(page()).toEqual(['Kim 2', 'Lee 3', 'Больше 1.9', 'Under 1.9']);
  });

  it('stays closed when the page is left, before its first odds or between two tries', async () => {
    const { dispatch, streams, last } = startWithEvent();
    const unsubscribe = actions.unsubscribeEventProbabilitiesSSE({ eventId: 5 });
    await dispatch(subscribe, unsubscribe);
    expect(streams).toHaveLength(0);
    await dispatch(subscribe);
    await last().emit({ type: 'error' });
    await dispatch(unsubscribe);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(streams.map(({ isOpen }) => isOpen)).toEqual([false]);
  });

  it('is opened once the event can be loaded, or when the user returns', async () => {
    const { api, dispatch, streams, last } = startWithEvent();
    api.getEvent.mockRejectedValueOnce(new Error('down'));
    await dispatch(subscribe);
    expect(streams).toHaveLength(0);
    await jest.advanceTimersByTimeAsync(1000);
    expect(streams).toHaveLength(1);
    await last().emit({ type: 'error' });
    await dispatch(cameBack());
    expect(streams.map(({ isOpen }) => isOpen)).toEqual([false, true]);
  });
});
