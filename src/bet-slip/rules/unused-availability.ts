// @kept In this app, only other code marked `@kept` uses this file. Other apps that share this code check the whole
// bet slip at once.

import type { BasketOutcome } from '@/api/models/basket';
import { activeEventStatus, activeProbabilityStatus } from '../vocabulary/outcome-status';

interface Checks {
  checkExclusion?: boolean;
  checkOnlyOrdinar?: boolean;
}

export const isOutcomeAvailableToBet = (
  { event, probability }: BasketOutcome,
  { checkExclusion }: Checks = {},
): boolean =>
  (!checkExclusion || event.excluded === false) &&
  activeEventStatus.includes(event.status) &&
  activeProbabilityStatus.includes(probability.tradingStatus);

/** Whether the outcomes can be combined in one accumulator or system. */
export const allOutcomesAvailableForComplexBet = (
  outcomes: readonly BasketOutcome[],
  checks: Checks = {},
): boolean => {
  const eventIds = new Set(outcomes.map(({ event }) => event.id));
  return (
    eventIds.size === outcomes.length &&
    outcomes.every(
      (outcome) =>
        isOutcomeAvailableToBet(outcome, checks) && !(checks.checkOnlyOrdinar && outcome.event.onlyOrdinar),
    )
  );
};

/** @kept Returns why single bets on the outcome aren't accepted, or undefined if they are. */
export const getOrdinarBasketOutcomeRestriction = ({ event }: BasketOutcome) =>
  event.excluded ? 'excluded' : undefined;

/** @kept Returns why the outcome can't be part of an accumulator or a system, or undefined if it can. */
export const getComplexBasketOutcomeRestriction = (outcome: BasketOutcome) =>
  getOrdinarBasketOutcomeRestriction(outcome) ?? (outcome.event.onlyOrdinar ? 'onlyOrdinar' : undefined);
