import type { AxiosError } from 'axios';
import { selectAccountId } from '@/account/provider/selectors';
import { getErrorOrUnknown, getRequestError } from '@/api/errors';
import { asSent } from '@/api/models/odds';
import { isFeatureFlagEnabledSaga } from '@/core/config';
import type { RootState } from '@/core/store';
import { call, put, select } from '@/core/store/effects';
import { selectCurrentLangCode } from '@/localization/languages';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import { selectEventById } from '@/sports-data/events/selectors';
import { selectSearchEventsItem } from '@/sports-data/search/selectors';
import { selectBasketOutcomeById, selectBasketOutcomesLength } from '../selectors/outcomes';
import {
  getOutcomeKeyByOutcomeId,
  selectBasketBetTypeTab,
  selectBasketOutcomeByKey,
  selectSlip,
} from '../selectors/slip';
import { deleteBasket, deleteBasketOutcome, updateBasketOutcomes } from '../server/basket';
import { basketProviderActions as actions } from '../state/slice';
import { type EBetTypes, EMobileModalType } from '../vocabulary/bet-types';
import { EAllBasketErrors } from '../vocabulary/errors';
import { resetAppliedCoupon } from './coupon';
import { fetchPlayerNames } from './read-basket';
import { NOT_FOUND, sendChange, sendRemoval } from './send-change';
import { waitForBetEnd, waitForClearing } from './waits';

const selectKnownEvent = (state: RootState, eventId: number) =>
  selectEventById(state, eventId) ?? selectSearchEventsItem(state, eventId);

/**
 * When the current user's last press on an outcome took effect in the bet slip, as a value of `performance.now()`. The keys
 * are those of `getBasketOutcomeKey`.
 */
export const changedAt = new Map<string, number>();

/**
 * Users need this time to notice that a press has taken effect, and to stop pressing. It includes some 300 ms in which a
 * slow phone draws the effect.
 */
const NOTICE_MS = 750;

/** Adds the outcome that the user has pressed to the bet slip, or removes it if the bet slip already contains it. */
export function* addOutcomeToBasketSaga({ payload }: ReturnType<typeof actions.addOutcomeToBasket>) {
  const { eventProbability, eventId } = payload;
  if (!eventProbability) return;
  const outcomeKey = getBasketOutcomeKey({ probability: eventProbability, event: { id: eventId } });
  // Ignore the presses of impatient users, who press again until they see the effect. With a slow server, such a press may
  // come just after the effect, and would undo it.
  if (performance.now() < (changedAt.get(outcomeKey) ?? Number.NEGATIVE_INFINITY) + NOTICE_MS) return;
  const outcome = yield* select(selectBasketOutcomeByKey, outcomeKey);
  if (outcome) {
    yield put(actions.deleteBasketOutcome({ outcomeId: outcome.id, outcomeKey }));
    return;
  }
  const event = yield* select(selectKnownEvent, eventId);
  if (!event) {
    yield put(actions.updateBasketOutcomesError(getErrorOrUnknown(new Error(`No event ${eventId}`))));
    return;
  }
  const accountId = yield* select(selectAccountId);
  const { outcomeTypeId } = eventProbability;
  const parameters = asSent(eventProbability.parameters);
  const outcomeIdentifier = { outcomeTypeId, parameters, eventId: event.id, live: event.live };
  yield put(actions.addLoadingOutcomeKey(outcomeKey));
  yield put(actions.updateBasketOutcomes({ outcomeIdentifier, accountId, outcomeKey }));
}

const selectChanges = (state: RootState) => selectSlip(state).changes;
const selectIsContentUncertain = (state: RootState) => selectSlip(state).isContentUncertain;

/**
 * Requests the bet slip if the request to add an outcome got no response, because the server may have added the
 * outcome.
 */
function* checkWhetherAdded(outcomeKey: string) {
  yield put(actions.markBasketDoubtful());
  yield put(actions.clearLoadingOutcomeKey(outcomeKey));
  yield put(actions.getBasket());
}

export function* updateBasketOutcomesSaga({ payload }: ReturnType<typeof actions.updateBasketOutcomes>) {
  const { outcomeIdentifier, accountId, outcomeKey } = payload;
  try {
    yield call(waitForClearing);
    const locale = yield* select(selectCurrentLangCode);
    const count = yield* select(selectBasketOutcomesLength);
    const changes = yield* select(selectChanges);
    const requestedAt = Date.now();
    const { response } = yield* sendChange((options) =>
      updateBasketOutcomes({ accountId, locale, outcomeIdentifier }, options),
    );
    if (!response) {
      yield call(checkWhetherAdded, outcomeKey);
      return;
    }
    // If the user has pressed several times, only the first response has an effect.
    const isAdded = yield* select(selectBasketOutcomeByKey, outcomeKey);
    if (!isAdded) changedAt.set(outcomeKey, performance.now());
    const { data } = response;
    const changesNow = yield* select(selectChanges);
    yield put(actions.clearLoadingOutcomeKey(outcomeKey));
    yield call(resetAppliedCoupon);
    // The server responds with the changed bet slip. It must contain at least the outcome that was just added.
    const hasOutcomes = !!data?.outcomes.length;
    // The response may be wrong if it contains no outcomes, or if the bet slip has changed since the request. The app
    // then requests the bet slip again.
    if (!hasOutcomes || changes !== changesNow) yield put(actions.markBasketDoubtful());
    if (hasOutcomes) yield put(actions.updateBasketOutcomesSuccess({ basket: data }, requestedAt));
    if (count === 0) yield put(actions.toggleMobileModal({ modalType: EMobileModalType.OUTCOMES }));
    const isUncertain = yield* select(selectIsContentUncertain);
    if (isUncertain) yield put(actions.getBasket());
    if (hasOutcomes) yield call(fetchPlayerNames, data.outcomes);
  } catch (error) {
    if ((error as AxiosError).response) yield put(actions.clearLoadingOutcomeKey(outcomeKey));
    else yield call(checkWhetherAdded, outcomeKey);
  }
}

/**
 * True if removing an outcome turns an accumulator into a single bet. The app then clears old stakes that the user
 * typed for single bets and may have forgotten.
 */
export const shouldResetAmountsAfterDelete = (count: number, betType: EBetTypes) =>
  count === 2 && betType !== 'Ordinar';

/**
 * True if no outcome is being added while the user removes another one. Only then may the app clear the whole bet slip
 * on the server: otherwise, the server would remove the new outcome, too.
 */
const selectIsOnlyChange = (state: RootState) =>
  Object.keys(selectSlip(state).loadingOutcomeKeys).length <= 1;

function* removeOutcome(outcomeId: string) {
  const outcome = yield* select(selectBasketOutcomeById, outcomeId);
  // If the outcome was part of the last bet, the server has already removed it from the bet slip.
  if (!outcome) return;
  const accountId = yield* select(selectAccountId);
  const isLast = yield* select((state) => selectBasketOutcomesLength(state) === 1);
  const isAlone = yield* select(selectIsOnlyChange);
  if (isLast && isAlone) {
    yield put(actions.deleteBasketSuccess());
    yield put(actions.deleteBasket());
    return;
  }
  yield* sendRemoval((options) => deleteBasketOutcome({ accountId, outcomeId }, options));
  // Count the outcomes only after the request that removes one, because the user may have added others in the meantime.
  const count = yield* select(selectBasketOutcomesLength);
  const betType = yield* select(selectBasketBetTypeTab);
  if (shouldResetAmountsAfterDelete(count, betType)) yield put(actions.resetOutcomesAmounts());
  yield call(resetAppliedCoupon);
  // Undefined if the user has pressed several times, and an earlier request has already removed the outcome.
  const outcomeKey = yield* select(getOutcomeKeyByOutcomeId, outcomeId);
  if (outcomeKey) changedAt.set(outcomeKey, performance.now());
  yield put(actions.deleteBasketOutcomeSuccess({ outcomeId }));
  yield put(actions.getBasket());
  if (yield* call(isFeatureFlagEnabledSaga, 'COMPETITORS_CONSTRAINT_ENABLED')) {
    yield put(actions.filterRejectedIds());
  }
}

export function* deleteBasketOutcomeSaga({ payload }: ReturnType<typeof actions.deleteBasketOutcome>) {
  const { outcomeId } = payload;
  const found = yield* select(getOutcomeKeyByOutcomeId, outcomeId);
  const outcomeKey = payload.outcomeKey ?? found ?? outcomeId;
  yield put(actions.addLoadingOutcomeKey(outcomeKey));
  try {
    yield call(waitForBetEnd);
    yield call(removeOutcome, outcomeId);
  } catch (error) {
    yield put(actions.deleteBasketOutcomeError(getRequestError(error)));
  }
  yield put(actions.clearLoadingOutcomeKey(outcomeKey));
}

export function* deleteBasketSaga() {
  try {
    yield call(waitForBetEnd);
    const accountId = yield* select(selectAccountId);
    yield* sendRemoval((options) => deleteBasket({ accountId }, options));
    yield put(actions.deleteBasketSuccess());
  } catch (thrown) {
    const error = getRequestError(thrown);
    yield put(actions.deleteBasketError(error));
    // With this status, the server's bet slip is empty already, for example after a bet.
    if (error.response?.status === NOT_FOUND) return;
    yield put(actions.setBasketErrors({ errors: [EAllBasketErrors.ERROR] }));
  }
}
