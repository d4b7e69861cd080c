import { createSelector } from '@reduxjs/toolkit';
import { selectFeatureFlags } from '@/core/config';
import type { RootState } from '@/core/store';
import { ErrorCode, type EventStatus } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { allOutcomesAvailableForComplexBet, isOutcomeAvailableToBet } from '../rules/availability';
import { EBetTypes } from '../vocabulary/bet-types';
import { EAllBasketErrors } from '../vocabulary/errors';
import { activeEventStatus } from '../vocabulary/outcome-status';
import { getMakeBetErrors, selectClientErrors } from './errors';
import {
  selectBasketOutcomeById,
  selectBasketOutcomes,
  selectBasketOutcomesLength,
  selectDuplicateEvents,
  selectIsNotActiveStatus,
  selectIsSomethingOver,
} from './outcomes';
import {
  getBasketDependentEventGroups,
  getHighlightedDependentOutcomesList,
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

// Whether "Place bet" may send the bet. The newer pair counts what the user has been told already too.

const isOrdinarDisabled = (selectErrors: (state: RootState) => readonly string[]) => (state: RootState) =>
  selectErrors(state).length > 0 ||
  selectHasOrdinarErrorMessage(state) ||
  (selectBasketOutcomesLength(state) === 1 && selectIsNotActiveStatus(state));

export const selectDisabledButtonOrdinar = isOrdinarDisabled(getMakeBetErrors);
/** @kept */
export const selectDisabledButtonOrdinarNew = isOrdinarDisabled(selectClientErrors);

const selectHasDependentEvents = (state: RootState) =>
  selectDuplicateEvents(state).length > 0 || getBasketDependentEventGroups(state).length > 0;

/** Some outcomes can't stand together in the type of bet that is chosen. */
const selectAreOutcomesDependent = (state: RootState) =>
  selectBasketBetTypeTab(state) !== EBetTypes.Ordinar && selectHasDependentEvents(state);

const isExpressSystemDisabled =
  (selectErrors: (state: RootState) => readonly string[]) => (state: RootState) =>
    selectErrors(state).length > 0 ||
    selectExpressSystemValidationErrors(state) !== null ||
    selectIsNotActiveStatus(state) ||
    selectHasDependentEvents(state);

export const selectDisabledButtonExpressSystem = isExpressSystemDisabled(getMakeBetErrors);
/** @kept */
export const selectDisabledButtonExpressSystemNew = isExpressSystemDisabled(selectClientErrors);

/** For the type of bet that is chosen. Nobody bets on odds that may be gone. */
export const selectIsPlaceBetDisabled = (state: RootState) =>
  selectAreSlipOddsOutdated(state) ||
  (selectBasketBetTypeTab(state) === EBetTypes.Ordinar
    ? selectDisabledButtonOrdinar(state)
    : selectDisabledButtonExpressSystem(state));

/** By what stands under the field of the stake. */
const UNSEEN_STAKE_ERRORS: Partial<Record<TextKey, string>> = {
  'amount must exceed min bet': ErrorCode.BetsAmountLessThanAllowed,
  'exceeded maximum rate': EAllBasketErrors.STAKE_TOO_HIGH,
  'invalid amount': EAllBasketErrors.STAKE_UNREADABLE,
};

/** Of several single bets. The wrong one may have been scrolled away, with what stands under its field. */
export const selectUnseenStakeError = (state: RootState) => {
  if (selectBasketBetTypeTab(state) !== EBetTypes.Ordinar || selectBasketOutcomesLength(state) < 2) return;
  const wrong = Object.values(selectOrdinarOutcomeErrors(state)).find((check) => check?.message);
  return wrong?.message && UNSEEN_STAKE_ERRORS[wrong.message];
};

/** What the user is told at a press on "Place bet", whether or not the bet is sent. */
export const selectPressError = (state: RootState): string | undefined => {
  if (selectAreSlipOddsOutdated(state)) return EAllBasketErrors.ODDS_OUTDATED;
  // Before what keeps no other single bet from being placed.
  const unseen = selectUnseenStakeError(state);
  if (unseen) return unseen;
  if (selectIsSomethingOver(state)) return EAllBasketErrors.EVENT_IS_OVER_DELETE;
  if (selectIsNotActiveStatus(state)) return EAllBasketErrors.BET_SUSPENDED;
  return selectAreOutcomesDependent(state) ? EAllBasketErrors.BETS_HAVE_DEPENDENT_EVENTS : undefined;
};

/** @kept Nothing stands against the bet, told or not. */
export const selectIsValidBasketInput = (state: RootState) =>
  selectClientErrors(state).length === 0 && getMakeBetErrors(state).length === 0;

const selectAvailabilityChecks = createSelector([selectFeatureFlags], (flags) => ({
  checkExclusion: flags.EVENTS_EXCLUSION_ENABLED,
  checkOnlyOrdinar: flags.ONLY_ORDINAR_ENABLED,
}));

/** @kept */
export const selectCanMakeOrdinarBet = (state: RootState) =>
  selectClientErrors(state).length === 0 &&
  !selectHasOrdinarErrorMessage(state) &&
  selectBasketOutcomes(state).some((outcome) =>
    isOutcomeAvailableToBet(outcome, selectAvailabilityChecks(state)),
  );

/** @kept */
export const selectCanMakeComplexBet = (state: RootState) =>
  selectClientErrors(state).length === 0 &&
  getBasketDependentEventGroups(state).length === 0 &&
  allOutcomesAvailableForComplexBet(selectBasketOutcomes(state), selectAvailabilityChecks(state));

const isInDependentGroup = (state: RootState, eventId: number) =>
  getBasketDependentEventGroups(state).some((group) => group.includes(eventId));

/** Whether the event's card is marked as one that can't be combined with another. */
export const selectIsDependentOutcomes = (
  state: RootState,
  { id, status }: { id: number; status: EventStatus },
) => {
  if (selectBasketBetTypeTab(state) === EBetTypes.Ordinar) return false;
  const isDuplicate = selectDuplicateEvents(state).includes(id) && activeEventStatus.includes(status);
  return isDuplicate || isInDependentGroup(state, id);
};

/** @kept */
export const selectDependentEventByOutcomeId = (state: RootState, outcomeId: string) => {
  const outcome = selectBasketOutcomeById(state, outcomeId);
  return !!outcome && isInDependentGroup(state, outcome.event.id);
};

/** @kept */
export const selectIsDependedHighlightedOutcome = (state: RootState, eventId: number) =>
  getHighlightedDependentOutcomesList(state).includes(eventId);

/** Some of the events that the server refused are still in the slip. */
export const selectCompetitorConstraintError = (state: RootState) =>
  selectSlip(state).competitorConstraints.rejectedEventIds.length > 0
    ? EAllBasketErrors.BET_COMPETITOR_CONSTRAINT_ERROR
    : null;

/** Codes of all that stands against the bet as it is typed. */
export const selectFoundErrors = (state: RootState): string[] => {
  const hasCompetitorConstraints = selectFeatureFlags(state).COMPETITORS_CONSTRAINT_ENABLED;
  const found = [
    selectStakeError(state),
    selectBasketBalanceError(state),
    hasCompetitorConstraints ? selectCompetitorConstraintError(state) : null,
  ];
  return found.filter((code) => code !== null);
};
