import { useMemo } from 'react';
import type { EventProbability } from '@/api/models/odds';
import { useAppSelector } from '@/core/store';
import { namesOf } from '@/core/utils/names-of';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { getBasketOutcomeKey } from '../slip-access/basket-outcome-key';
import { slipPlace } from '../slip-access/slip-place';

/**
 * `ACTIVE`: the bet slip holds the outcome. `DISABLED`: no bets are taken on the outcome just now. `UPDATE`: none are
 * taken on its whole event.
 */
export const EMarketState = namesOf('ENABLED', 'ACTIVE', 'DISABLED', 'UPDATE');
export type EMarketState = keyof typeof EMarketState;

/** An outcome as a button shows it. */
export type ShownOutcome = Partial<
  Pick<EventProbability, 'eventId' | 'outcomeTypeId' | 'parameters' | 'tradingStatus'>
> &
  Pick<EventProbability, 'odd'>;

const getKey = ({ eventId, outcomeTypeId, parameters }: Partial<ShownOutcome> = {}) =>
  eventId && outcomeTypeId && parameters
    ? getBasketOutcomeKey({ event: { id: eventId }, probability: { outcomeTypeId, parameters } })
    : '';

interface MarketStateSource {
  eventProbability?: ShownOutcome;
  status?: EventStatus;
}

export const useMarketState = ({ eventProbability, status }: MarketStateSource): EMarketState => {
  const key = useMemo(() => getKey(eventProbability), [eventProbability]);
  const isInSlip = useAppSelector(
    (state) => !!key && !!slipPlace.content.selectBasketOutcomeByKey(state, key),
  );
  if (status === EventStatus.Suspended) return EMarketState.UPDATE;
  // What was chosen before can still be taken out.
  if (isInSlip) return EMarketState.ACTIVE;
  const isSuspended = eventProbability?.tradingStatus === EventProbabilityTradingStatus.Suspended;
  return isSuspended ? EMarketState.DISABLED : EMarketState.ENABLED;
};
