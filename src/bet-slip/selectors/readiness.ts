import { selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import { ErrorCode, type EventStatus } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { EBetTypes } from '../vocabulary/bet-types';
import { EAllBasketErrors } from '../vocabulary/errors';
import { activeEventStatus } from '../vocabulary/outcome-status';
import { getMakeBetErrors } from './errors';
import {
  selectBasketOutcomesLength,
  selectDuplicateEvents,
  selectHasEndedEvent,
  selectIsNotActiveStatus,
} from './outcomes';
import {
  getBasketDependentEventGroups,
  selectAreSlipOddsOutdated,
  selectBasketBetTypeTab,
  selectSlip,
} from './slip';
import {
  selectBasketBalanceError,
  selectExpressSystemValidationErrors,
  selectHasOrdinarErrorMessage,
  selectOrdinarOutcomeErrors,
  selectStakeError,
} from './stakes';

/** True if no single bet can be placed, because a stake is invalid or the only outcome is suspended. */
export const selectIsOrdinarImpossible = (state: RootState) =>
  selectHasOrdinarErrorMessage(state) ||
  (selectBasketOutcomesLength(state) === 1 && selectIsNotActiveStatus(state));

export const selectDisabledButtonOrdinar = (state: RootState) =>
  getMakeBetErrors(state).length > 0 || selectIsOrdinarImpossible(state);

const selectHasDependentEvents = (state: RootState) =>
  selectDuplicateEvents(state).length > 0 || getBasketDependentEventGroups(state).length > 0;

/** True if some outcomes can't be combined in the chosen bet type. */
const selectAreOutcomesDependent = (state: RootState) =>
  selectBasketBetTypeTab(state) !== EBetTypes.Ordinar && selectHasDependentEvents(state);

/** True if the outcomes can't be placed as an accumulator or a system, for example because one of them is suspended. */
export const selectIsExpressSystemImpossible = (state: RootState) =>
  selectExpressSystemValidationErrors(state) !== null ||
  selectIsNotActiveStatus(state) ||
  selectHasDependentEvents(state);

export const selectDisabledButtonExpressSystem = (state: RootState) =>
  getMakeBetErrors(state).length > 0 || selectIsExpressSystemImpossible(state);

/** Whether a bet of the chosen type can't be placed now, for example because the odds are outdated. */
export const selectIsPlaceBetDisabled = (state: RootState) =>
  selectAreSlipOddsOutdated(state) ||
  (selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectDisabledButtonOrdinar(state)
    : selectDisabledButtonExpressSystem(state));

/**
 * Error codes by the message that appears below the stake field. If this message may be out of view, the app also shows
 * a notification for the error code.
 */
const UNSEEN_STAKE_ERRORS: Partial<Record<TextKey, string>> = {
  'amount must exceed min bet': ErrorCode.BetsAmountLessThanAllowed,
  'exceeded maximum rate': EAllBasketErrors.STAKE_TOO_HIGH,
  'invalid amount': EAllBasketErrors.STAKE_UNREADABLE,
};

/**
 * Returns the error if one of several single bets has an invalid stake, for example a stake below the minimum. The app
 * also shows this error as a notification, because the message below the stake field may be scrolled out of view.
 */
export const selectUnseenStakeError = (state: RootState) => {
  if (selectBasketBetTypeTab(state) !== EBetTypes.Ordinar || selectBasketOutcomesLength(state) < 2) return;
  const wrong = Object.values(selectOrdinarOutcomeErrors(state)).find((check) => check?.message);
  return wrong?.message && UNSEEN_STAKE_ERRORS[wrong.message];
};

/**
 * Returns the error to show when the user presses "Place bet". Despite this error, the app may place some of the bets:
 * if one of several single bets is suspended, it places the others.
 */
export const selectPressError = (state: RootState): string | undefined => {
  if (selectAreSlipOddsOutdated(state)) return EAllBasketErrors.ODDS_OUTDATED;
  // Check the stakes first, because one invalid stake prevents all single bets. A suspended outcome prevents only the
  // bet on that outcome. `unseen` is the error of a stake field that may be scrolled out of view.
  const unseen = selectUnseenStakeError(state);
  if (unseen) return unseen;
  if (selectHasEndedEvent(state)) return EAllBasketErrors.EVENT_IS_OVER_DELETE;
  if (selectIsNotActiveStatus(state)) return EAllBasketErrors.BET_SUSPENDED;
  return selectAreOutcomesDependent(state) ? EAllBasketErrors.BETS_HAVE_DEPENDENT_EVENTS : undefined;
};

export const isInDependentGroup = (state: RootState, eventId: number) =>
  getBasketDependentEventGroups(state).some((group) => group.includes(eventId));

/** Whether to mark the card of this match, because its outcome can't be combined with another one. */
export const selectIsDependentOutcomes = (
  state: RootState,
  { id, status }: { id: number; status: EventStatus },
) => {
  if (selectBasketBetTypeTab(state) === EBetTypes.Ordinar) return false;
  const isDuplicate = selectDuplicateEvents(state).includes(id) && activeEventStatus.includes(status);
  return isDuplicate || isInDependentGroup(state, id);
};

/** Returns an error while the bet slip contains matches that the server refused to combine. */
export const selectCompetitorConstraintError = (state: RootState) =>
  selectSlip(state).competitorConstraints.rejectedEventIds.length > 0
    ? EAllBasketErrors.BET_COMPETITOR_CONSTRAINT_ERROR
    : null;

/**
 * Returns the codes of errors that prevent the user from placing the bet, such as a stake above the account's balance.
 */
export const selectFoundErrors = (state: RootState): string[] => {
  const hasCompetitorConstraints = selectFeatureFlags(state).COMPETITORS_CONSTRAINT_ENABLED;
  const found = [
    selectStakeError(state),
    selectBasketBalanceError(state),
    hasCompetitorConstraints ? selectCompetitorConstraintError(state) : null,
  ];
  return found.filter((code) => code !== null);
};
