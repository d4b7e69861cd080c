import type { Event } from '@/api/models/events';
import { eventMonitoring } from '@/core/monitoring';
import type { RootState } from '@/core/store';
import { call, put, select, spawn } from '@/core/store/effects';
import { isEqual } from '@/core/utils/is-equal';
import { EMPTY_OUTCOMES } from '../../outcomes/empty-outcomes';
import { selectOutcomes } from '../../outcomes/selectors';
import { fetchAndCheckIfPlayersChanged } from '../../players/workflow';
import { needToClearOutcomes } from '../../vocabulary/event-status';
import { selectEventById, selectEventWithAllOdds, selectLastProbabilitiesVersion } from '../selectors';
import { eventsProviderActions as actions } from '../store/slice';
import { computeEventProbabilitiesByMarketSaga } from './compute-outcomes';

const needsComputing = (state: RootState, { id, probabilities }: Event) =>
  selectLastProbabilitiesVersion(state, id) !== probabilities?.version ||
  selectOutcomes(state, id) === EMPTY_OUTCOMES;

function* computeIfChanged(eventId: number) {
  const event = yield* select(selectEventWithAllOdds, eventId);
  const hasChanged = event !== undefined && (yield* select(needsComputing, event));
  if (!event?.probabilities || !hasChanged) return;
  yield call(computeEventProbabilitiesByMarketSaga, event);
  yield put(actions.updateProbabilitiesVersion({ eventId, version: event.probabilities.version }));
}

/**
 * For open events whose names or sides have changed, or whose markets' names came after their odds: the next message of
 * their stream may be far away.
 */
export function* renameOutcomes(events: readonly Pick<Event, 'id'>[]) {
  const state = yield* select();
  for (const { id } of events) {
    const isOutdated =
      state.eventsProvider.events.allOdds[id] && selectLastProbabilitiesVersion(state, id) === undefined;
    if (isOutdated) yield call(tryToCompute, computeIfChanged, id);
  }
}

/** Outcomes that name players follow when the names have come, at the odds of then: all others don't wait for them. */
function* addOutcomesOfPlayers(eventId: number) {
  const asked = yield* select(selectEventWithAllOdds, eventId);
  const haveNamesCome = asked !== undefined && (yield* call(fetchAndCheckIfPlayersChanged, asked));
  const event = yield* select(selectEventWithAllOdds, eventId);
  if (event && haveNamesCome) yield call(computeEventProbabilitiesByMarketSaga, event, true);
}

/** An answer that can't be computed costs no more than itself: its version isn't recorded, so the next one is. */
function* tryToCompute(compute: (eventId: number) => Generator, eventId: number) {
  try {
    yield call(compute, eventId);
  } catch {
    eventMonitoring.reportLogError('The outcomes of an event could not be computed');
  }
}

/** For outcomes that name players, when odds have come. */
export function* awaitPlayers(eventId: number) {
  yield spawn(tryToCompute, addOutcomesOfPlayers, eventId);
}

const withoutOdds = ({ probabilities, ...event }: Event) => ({ ...event, hasOdds: !!probabilities });

const isEqualEventWithoutProbs = (first: Event, second: Event) =>
  isEqual(withoutOdds(first), withoutOdds(second));

/**
 * Stores an event that was requested by itself, with all its odds, and computes its outcomes. Odds alone don't change the
 * event's own record, because every screen that shows the event would re-render for them.
 */
export function* eventLoadedSideEffect(event: Event, sequence: number) {
  const stored = yield* select(selectEventById, event.id);
  if (!stored || !isEqualEventWithoutProbs(stored, event))
    yield put(actions.eventUpdated({ resData: event, sequence }));
  if (needToClearOutcomes(event)) {
    yield call(computeEventProbabilitiesByMarketSaga, event);
    return;
  }
  yield put(actions.allOddsLoaded({ event, sequence }));
  if (!event.probabilities) return;
  yield call(tryToCompute, computeIfChanged, event.id);
  yield call(awaitPlayers, event.id);
}
