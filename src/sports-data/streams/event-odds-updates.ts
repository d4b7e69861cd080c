import type { EventProbabilities } from '@/api/models/odds';
import { isFeatureFlagEnabledSaga, isSSEProbabilitiesUpdateOptimizationEnabled } from '@/core/config';
import { call, put, select } from '@/core/store/effects';
import { selectEventWithAllOdds, selectPageOddsState } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import { updateOutcomes } from '../events/workflows/event-loaded';
import { fetchEventSaga } from '../events/workflows/fetch-event';
import { selectVirtualMarketsInfo } from '../reference/selectors';

/** Stores changed odds that the server has sent for an event, and shows them on the event's page. */
export function* setUpdatesEventProbabilitiesSaga(eventId: number, probabilities: EventProbabilities) {
  const event = yield* select(selectEventWithAllOdds, eventId);
  if (!event?.probabilities) {
    // If the app has no odds of this event yet, this update isn't enough, because it contains only the changed odds.
    // Request all odds, unless the event has ended.
    const oddsState = yield* select(selectPageOddsState, eventId);
    if (oddsState !== 'ended') yield call(fetchEventSaga, { payload: { reqData: { eventId } } });
    return;
  }
  const isNewStruct = yield* call(isFeatureFlagEnabledSaga, 'NEW_OUTCOMES_STRUCT_ENABLED');
  if (isNewStruct) {
    const vMarketsInfo = yield* select(selectVirtualMarketsInfo);
    yield put(actions.oddsChanged({ eventId, probabilities, vMarketsInfo }));
  } else {
    const sseProbabilitiesUpdateOptimizationEnabled = yield* call(
      isSSEProbabilitiesUpdateOptimizationEnabled,
    );
    const update = { eventId, probabilities, sseProbabilitiesUpdateOptimizationEnabled };
    yield put(actions.setEventProbabilitiesUpdatesSSE(update));
  }
  yield call(updateOutcomes, eventId);
}
