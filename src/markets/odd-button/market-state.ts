import { useMemo } from 'react';
import type { EventProbability } from '@/api/models/odds';
import { useAppSelector } from '@/core/store';
import { namesOf } from '@/core/utils/names-of';
import { EventStatus } from '@/core/wire';
import { getBasketOutcomeKey } from '../slip-access/basket-outcome-key';
import { slipAccess } from '../slip-access/slip-access';

/** `ACTIVE`: the bet slip holds the outcome. `UPDATE`: no bets are taken just now. */
export const EMarketState = namesOf('ENABLED', 'ACTIVE', 'UPDATE');
export type EMarketState = keyof typeof EMarketState;

/** An outcome as a button shows it. */
export type ShownOutcome = Partial<Pick<EventProbability, 'eventId' | 'outcomeTypeId' | 'parameters'>> &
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
  const isInSlip = useAppSelector((state) => !!key && !!slipAccess.selectBasketOutcomeByKey(state, key));
  if (status === EventStatus.Suspended) return EMarketState.UPDATE;
  return isInSlip ? EMarketState.ACTIVE : EMarketState.ENABLED;
};
