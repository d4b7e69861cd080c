import type { EventProbabilities } from '@/api/models/odds';
import { isFeatureFlagEnabledSaga, isSSEProbabilitiesUpdateOptimizationEnabled } from '@/core/config';
import { call, put, select } from '@/core/store/effects';
import { selectEventById, selectEventWithAllOdds, selectLastProbabilitiesVersion } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import {
  computeEventProbabilitiesByMarketSaga,
  getOutcomesSource,
} from '../events/workflows/compute-outcomes';
import { awaitPlayers } from '../events/workflows/event-loaded';
import { fetchEventSaga } from '../events/workflows/fetch-event';
import { selectOutcomes } from '../outcomes/selectors';
import { handleStreamUpdatesV2 } from '../outcomes/stream-diff/handle-stream-updates';
import { selectVMarketIdsByMarket } from '../reference/selectors';
import { needToClearOutcomes } from '../vocabulary/event-status';

/** Changes the outcomes by the odds of a message, without looking at all others. */
function* handleProbabilitiesUpdate(eventId: number, probabilities: EventProbabilities) {
  const event = yield* select(selectEventById, eventId);
  if (!event) return;
  if (needToClearOutcomes({ ...event, probabilities })) {
    yield put(actions.clearOutcomes({ eventId }));
    return;
  }
  const state = yield* select();
  if (selectLastProbabilitiesVersion(state, eventId) === undefined) {
    // Names or markets are outdated, and a message has only a few of them.
    yield call(fetchEventSaga, { payload: { reqData: { eventId } } });
    return;
  }
  yield put(actions.oddsChanged({ eventId, probabilities }));
  const outcomesDiff = handleStreamUpdatesV2({
    ...getOutcomesSource(state, event),
    prevOutcomes: selectOutcomes(state, eventId),
    eventMarkets: probabilities.markets,
    vMarketIdsByMarket: selectVMarketIdsByMarket(state),
  });
  if (outcomesDiff) yield put(actions.outcomesChanged({ eventId, outcomesDiff }));
}

/** Has the older computations begin anew with all odds. */
function* computeAnew(eventId: number, probabilities: EventProbabilities) {
  const sseProbabilitiesUpdateOptimizationEnabled = yield* call(isSSEProbabilitiesUpdateOptimizationEnabled);
  const update = { eventId, probabilities, sseProbabilitiesUpdateOptimizationEnabled };
  yield put(actions.setEventProbabilitiesUpdatesSSE(update));
  const event = yield* select(selectEventWithAllOdds, eventId);
  if (event) yield call(computeEventProbabilitiesByMarketSaga, event);
}

export function* setUpdatesEventProbabilitiesSaga(eventId: number, probabilities: EventProbabilities) {
  const isNewStruct = yield* call(isFeatureFlagEnabledSaga, 'NEW_OUTCOMES_STRUCT_ENABLED');
  yield call(isNewStruct ? handleProbabilitiesUpdate : computeAnew, eventId, probabilities);
  yield call(awaitPlayers, eventId);
}
