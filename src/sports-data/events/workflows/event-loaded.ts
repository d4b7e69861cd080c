import type { Event } from '@/api/models/events';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import { eventMonitoring } from '@/core/monitoring';
import { call, put, select, spawn } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { playersProviderActions } from '../../players/slice';
import { fetchAndCheckIfPlayersChanged } from '../../players/workflow';
import { selectEventById, selectEventWithAllOdds, selectPageOddsState } from '../selectors';
import { hasUnsettledOdds } from '../store/odds-record';
import { eventsProviderActions as actions } from '../store/slice';
import { computeEventProbabilitiesByMarketSaga } from './compute-outcomes';

function* computeOutcomes(eventId: number, forcePlayersUpdate = false) {
  const event = yield* select(selectEventWithAllOdds, eventId);
  if (event) yield call(computeEventProbabilitiesByMarketSaga, event, forcePlayersUpdate);
}

/**
 * Loads missing names of players, then shows the outcomes of these players on the page of the event. Other outcomes are
 * shown without waiting for the names.
 */
function* addOutcomesOfPlayers(eventId: number) {
  const event = yield* select(selectEventWithAllOdds, eventId);
  const haveNamesCome: boolean = event !== undefined && (yield* call(fetchAndCheckIfPlayersChanged, event));
  if (!haveNamesCome) return;
  const current = yield* select(selectEventWithAllOdds, eventId);
  if (hasUnsettledOdds(current?.probabilities)) yield call(computeOutcomes, eventId, true);
  // The names of players have arrived, but the event has no odds at the moment, so there are no outcomes with these
  // players. Pretend that one name is still missing. The app then adds the names to the outcomes when the odds return.
  else yield put(playersProviderActions.playersChecked({ eventId, missing: 1 }));
}

/**
 * If an event's outcomes can't be updated, keeps the old ones and reports the error to the crash monitoring service.
 */
function* tryToCompute(compute: (eventId: number) => Generator, eventId: number) {
  try {
    yield call(compute, eventId);
  } catch {
    eventMonitoring.reportServerFault('The outcomes of an event could not be computed');
  }
}

/**
 * Turns the stored odds of an event into outcomes with names, which the event's page shows. Call this after storing new
 * odds.
 */
export function* updateOutcomes(eventId: number) {
  yield call(tryToCompute, computeOutcomes, eventId);
  yield spawn(tryToCompute, addOutcomesOfPlayers, eventId);
}

/**
 * Updates the names of outcomes after a response with a list of events, because it may contain new names of
 * competitors. If the flag `NEW_OUTCOMES_STRUCT_ENABLED` is off, this is unnecessary: event pages then regularly load
 * all odds, and update the names after each response.
 */
export function* renameOutcomes(events: readonly Pick<Event, 'id'>[]) {
  const isNewStruct = yield* call(isFeatureFlagEnabledSaga, 'NEW_OUTCOMES_STRUCT_ENABLED');
  if (!isNewStruct) return;
  const state = yield* select();
  for (const { id } of events) {
    const hasOdds = !!state.eventsProvider.events.allOdds[id];
    if (hasOdds && selectPageOddsState(state, id) !== 'ended') yield call(tryToCompute, computeOutcomes, id);
  }
}

const withoutOdds = ({ probabilities, ...event }: Event) => ({ ...event, hasProbabilities: !!probabilities });

const isEqualEventWithoutProbs = (first: Event, second: Event) =>
  isEqual(withoutOdds(first), withoutOdds(second));

/**
 * Stores a single event with all its odds, and updates the outcomes on its page. If only odds have changed,
 * `eventUpdated` isn't dispatched, because all screens that show the event would re-render.
 */
export function* eventLoadedSideEffect(event: Event, sequence: number) {
  const stored = yield* select(selectEventById, event.id);
  if (!stored || !isEqualEventWithoutProbs(stored, event))
    yield put(actions.eventUpdated({ resData: event, sequence }));
  yield put(actions.allOddsLoaded({ event, sequence }));
  yield call(updateOutcomes, event.id);
}
