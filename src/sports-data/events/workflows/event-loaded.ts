import { call, put, select, spawn } from 'redux-saga/effects';
import type { Event } from '@/api/models/events';
import type { EventProbabilities } from '@/api/models/odds';
import { eventMonitoring } from '@/core/monitoring';
import type { RootState } from '@/core/store';
import { isEqualDepth } from '@/core/utils/is-equal-depth';
import { EMPTY_OUTCOMES } from '../../outcomes/empty-outcomes';
import { selectOutcomes } from '../../outcomes/selectors';
import { fetchAndCheckIfPlayersChanged } from '../../players/workflow';
import { needToClearOutcomes } from '../../vocabulary/event-status';
import { selectEventById, selectLastProbabilitiesVersion } from '../selectors';
import { eventsProviderActions as actions } from '../store/slice';
import { computeEventProbabilitiesByMarketSaga } from './compute-outcomes';

const withoutOdds = ({ probabilities, ...event }: Event) => ({ ...event, hasOdds: !!probabilities });

const isEqualEventWithoutProbs = (first: Event, second: Event) =>
  isEqualDepth(withoutOdds(first), withoutOdds(second), Number.POSITIVE_INFINITY);

const needsComputing = (state: RootState, { id, probabilities }: Event) =>
  selectLastProbabilitiesVersion(state, id) !== probabilities?.version ||
  selectOutcomes(state, id) === EMPTY_OUTCOMES;

function* computeIfChanged(event: Event) {
  const hasChanged: boolean = yield select(needsComputing, event);
  if (!hasChanged) return;
  yield call(computeEventProbabilitiesByMarketSaga, event);
  const version = event.probabilities?.version ?? 0;
  yield put(actions.updateProbabilitiesVersion({ eventId: event.id, version }));
}

/** Outcomes that name players follow when the names have come: all others don't wait for them. */
function* addOutcomesOfPlayers(event: Event) {
  const haveNamesCome: boolean = yield call(fetchAndCheckIfPlayersChanged, event);
  const version: EventProbabilities['version'] | undefined = yield select(
    selectLastProbabilitiesVersion,
    event.id,
  );
  if (haveNamesCome && version === event.probabilities?.version)
    yield call(computeEventProbabilitiesByMarketSaga, event, true);
}

/** An answer that can't be computed costs no more than itself: its version isn't recorded, so the next one is. */
function* tryToCompute(compute: (event: Event) => Generator, event: Event) {
  try {
    yield call(compute, event);
  } catch {
    eventMonitoring.reportLogError('The outcomes of an event could not be computed');
  }
}

/**
 * Stores an event that was fetched with all its odds. Odds alone don't change the stored event, on purpose: its page
 * shows the outcomes, and every screen that shows the event itself would be drawn for them.
 */
export function* eventLoadedSideEffect(event: Event) {
  const stored: Event | undefined = yield select(selectEventById, event.id);
  if (!stored || !isEqualEventWithoutProbs(stored, event))
    yield put(actions.eventUpdated({ resData: event }));
  if (needToClearOutcomes(event)) {
    yield call(computeEventProbabilitiesByMarketSaga, event);
    return;
  }
  if (!event.probabilities) return;
  yield call(tryToCompute, computeIfChanged, event);
  yield spawn(tryToCompute, addOutcomesOfPlayers, event);
}
