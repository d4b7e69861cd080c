import { useMemo } from 'react';
import type { EventProbability } from '@/api/models/odds';
import { type RootState, useAppSelector } from '@/core/store';
import { namesOf } from '@/core/utils/names-of';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { getBasketOutcomeKey } from '../slip-access/basket-outcome-key';
import { slipSlot } from '../slip-access/slip-slot';
import { useEnum } from './useEnum';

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
  eventId && outcomeTypeId
    ? getBasketOutcomeKey({ event: { id: eventId }, probability: { outcomeTypeId, parameters } })
    : '';

interface MarketStateSource {
  eventProbability?: ShownOutcome;
  status?: EventStatus;
}

/** Where the slip has the outcome. One text for each button: a page of odds asks hundreds of times. */
const selectPlaceInSlip = (state: RootState, key: string) => {
  if (!key) return 'out';
  const { makeSelectIsOutcomeLoading, selectBasketOutcomeByKey } = slipSlot.content;
  const isHeld = !!selectBasketOutcomeByKey(state, key);
  if (makeSelectIsOutcomeLoading(state, key)) return isHeld ? 'leaving' : 'coming';
  return isHeld ? 'in' : 'out';
};

export const useMarketState = ({ eventProbability, status }: MarketStateSource) => {
  const key = useMemo(() => getKey(eventProbability), [eventProbability]);
  const place = useAppSelector((state) => selectPlaceInSlip(state, key));
  const isSuspended = eventProbability?.tradingStatus === EventProbabilityTradingStatus.Suspended;

  const getState = (): EMarketState => {
    if (status === EventStatus.Suspended) return EMarketState.UPDATE;
    // What was chosen before can still be taken out.
    if (place === 'in' || place === 'leaving') return EMarketState.ACTIVE;
    return isSuspended ? EMarketState.DISABLED : EMarketState.ENABLED;
  };
  /** From the press until the server has answered. */
  const isOnItsWay = place === 'coming' || place === 'leaving';
  const state = getState();
  return { state, stateEnum: useEnum(EMarketState, state), isOnItsWay };
};
