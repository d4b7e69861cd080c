import { call, put, select, spawn } from 'redux-saga/effects';
import type { Event } from '@/api/models/events';
import type { EventProbabilities, EventProbability } from '@/api/models/odds';
import { isFeatureFlagEnabledSaga, isSSEProbabilitiesUpdateOptimizationEnabled } from '@/core/config';
import type { RootState } from '@/core/store';
import { selectEventById, selectLastProbabilitiesVersion } from '../events/selectors';
import { eventsProviderActions as actions } from '../events/store/slice';
import {
  computeEventProbabilitiesByMarketSaga,
  getOutcomesSource,
} from '../events/workflows/compute-outcomes';
import { fetchEventSaga } from '../events/workflows/fetch-event';
import { getOutcomeKey } from '../outcomes/diff';
import { isPlayerMissing } from '../outcomes/diff/shown-probabilities';
import { selectOutcomes } from '../outcomes/selectors';
import { handleStreamUpdatesV2 } from '../outcomes/stream-diff/handle-stream-updates';
import { getPlayerIds } from '../players/player-ids';
import { selectPlayers } from '../players/selectors';
import { playersProviderActions } from '../players/slice';
import { fetchPlayersSaga } from '../players/workflow';
import { selectVMarketIdsByMarket } from '../reference/selectors';
import { needToClearOutcomes } from '../vocabulary/event-status';
import type { PlayersMap } from '../vocabulary/outcome-types';

/** The latest odds on players whose names have yet to come, by outcome key. No message repeats them. */
export type WaitingOdds = Map<string, EventProbability>;

/** Asks for the players, and then treats their odds as if they had come only now. */
function* showWaitingOdds(
  eventId: number,
  probabilities: EventProbabilities,
  waiting: WaitingOdds,
): Generator {
  const playersIds = getPlayerIds([...waiting.values()]);
  yield call(fetchPlayersSaga, playersProviderActions.fetchPlayers({ playersIds }));
  const players: PlayersMap = yield select(selectPlayers);
  const named = [...waiting.values()].filter((odd) => !isPlayerMissing(odd, players));
  const markets = [{ marketId: 0, probabilities: named }];
  if (named.length > 0)
    yield call(setUpdatesEventProbabilitiesSaga, eventId, { ...probabilities, markets }, waiting);
}

/** Changes the outcomes by the odds of a message, without looking at all others. */
function* handleProbabilitiesUpdate(event: Event, probabilities: EventProbabilities, waiting: WaitingOdds) {
  const eventId = event.id;
  if (needToClearOutcomes({ ...event, probabilities })) {
    yield put(actions.clearOutcomes({ eventId }));
    return;
  }
  const state: RootState = yield select();
  if (selectLastProbabilitiesVersion(state, eventId) === undefined) {
    // Names or markets are outdated, and a message has only a few of them.
    yield call(fetchEventSaga, { payload: { reqData: { eventId } } });
    return;
  }
  const vMarketIdsByMarket = selectVMarketIdsByMarket(state);
  const outcomesDiff = handleStreamUpdatesV2({
    ...getOutcomesSource(state, event),
    prevOutcomes: selectOutcomes(state, eventId),
    eventMarkets: probabilities.markets,
    vMarketIdsByMarket,
  });
  if (outcomesDiff) yield put(actions.outcomesChanged({ eventId, outcomesDiff }));

  for (const market of probabilities.markets) {
    for (const odd of market.probabilities) {
      waiting.delete(getOutcomeKey(odd));
      if (isPlayerMissing(odd, selectPlayers(state))) waiting.set(getOutcomeKey(odd), odd);
    }
    if (!market.originalCategoryExcluded) continue;
    const excluded = vMarketIdsByMarket[market.marketId] ?? [];
    for (const [key, odd] of waiting) if (excluded.includes(odd.virtualMarketId ?? 0)) waiting.delete(key);
  }
  if (waiting.size > 0) yield spawn(showWaitingOdds, eventId, probabilities, waiting);
}

export function* setUpdatesEventProbabilitiesSaga(
  eventId: number,
  probabilities: EventProbabilities,
  waiting: WaitingOdds,
) {
  const isNewStruct: boolean = yield call(isFeatureFlagEnabledSaga, 'NEW_OUTCOMES_STRUCT_ENABLED');
  if (!isNewStruct) {
    const sseProbabilitiesUpdateOptimizationEnabled: boolean = yield call(
      isSSEProbabilitiesUpdateOptimizationEnabled,
    );
    yield put(
      actions.setEventProbabilitiesUpdatesSSE({
        eventId,
        probabilities,
        sseProbabilitiesUpdateOptimizationEnabled,
      }),
    );
  }
  const event: Event | undefined = yield select(selectEventById, eventId);
  if (event)
    yield isNewStruct
      ? call(handleProbabilitiesUpdate, event, probabilities, waiting)
      : call(computeEventProbabilitiesByMarketSaga, event);
}
