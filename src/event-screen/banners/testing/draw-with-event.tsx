import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { makeMutable } from 'react-native-reanimated';
import type { Event, EventStatistics } from '@/api/models/events';
import { store } from '@/core/store';
import { ErrorCode } from '@/core/wire';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { TransitionContext } from '../../pieces/collapse';

interface Stored {
  /** The state of the request for statistics. "failed": no response. "refused": the server has no statistics. */
  request?: 'loading' | 'failed' | 'refused';
  event?: Partial<Event>;
  record?: Pick<EventStatistics, 'homeStatistics' | 'awayStatistics' | 'commonStatistics'>;
}

let stored: Stored = {};

const createRequest = (state?: Stored['request']) => ({
  loading: state === 'loading',
  error: state && state !== 'loading' ? { code: state === 'failed' ? ErrorCode.Unknown : 'NOT_FOUND' } : null,
});

const event: Partial<Event> = {
  id: 7,
  eventDate: '2026-05-02T18:30:00',
  tournament: { id: 5, name: 'Harbour Cup', sportId: 100 },
  competitors: [
    { id: 1, name: 'Bergen' },
    { id: 2, name: 'Porto' },
  ],
  homeCompetitorIds: [1],
};

store.injectReducer('eventsProvider', () => ({
  events: { entries: { 7: { ...event, ...stored.event } } },
  eventsStatistics: { entries: { 7: stored.record }, fetchItem: createRequest(stored.request) },
}));
store.injectReducer('commonDataProvider', () => ({
  shownEntries: {
    sports: {
      100: { id: 100, code: 'Football' },
      101: { id: 101, code: 'Tennis' },
      126: { id: 126, code: 'Cyberfootball', genericSportId: 105 },
      9999: { id: 9999, code: 'Tug_of_war' },
    },
    matchPhases: { 2: { name: 'Half 2' } },
    hotProbabilitiesGroups: {},
  },
}));

/** Changes the data of the event that the tests use. Its id is 7. */
export const changeEvent = (given: Stored) => {
  stored = given;
  act(() => void store.dispatch({ type: 'event changed' }));
};

/** Renders an element in tests, with event 7 in the store. By default, the event is a football match. */
export const drawWithEvent = (element: ReactElement, given: Stored = {}) => {
  changeEvent(given);
  const transition = makeMutable(0);
  renderInKit(<TransitionContext value={{ transition }}>{element}</TransitionContext>);
  return { transition };
};
