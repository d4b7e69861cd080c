import { useEffect, useMemo, useState } from 'react';
import type { EventProbability } from '@/api/models/odds';
import { isNumeric } from '@/core/amounts/numbers';
import { type RootState, useAppSelector } from '@/core/store';
import { namesOf } from '@/core/utils/names-of';
import { EventProbabilityTradingStatus, EventStatus } from '@/core/wire';
import { getBasketOutcomeKey } from '../slip-access/basket-outcome-key';
import { slipSlot } from '../slip-access/slip-slot';

type Flags<Name extends string> = { readonly [Key in Name as `is${Key}`]: boolean };

/** Returns a flag for each name of an enum. For example, `isACTIVE` is true if `value` is `table.ACTIVE`. */
const useEnum = <Name extends string, Value>(table: Readonly<Record<Name, Value>>, value: Value) =>
  useMemo(() => {
    // TypeScript's numeric enums also contain the reverse mapping from number to name.
    const names = (Object.keys(table) as Name[]).filter((name) => !isNumeric(name));
    const flags = names.map((name) => [`is${name}`, { value: table[name] === value }]);
    return Object.defineProperties({}, Object.fromEntries(flags)) as Flags<Name>;
  }, [table, value]);

/**
 * `ENABLED`: the user can add the outcome to the bet slip. `ACTIVE`: the bet slip contains the outcome. `DISABLED`: the
 * outcome is suspended. `UPDATE`: the whole event is suspended.
 */
export const EMarketState = namesOf('ENABLED', 'ACTIVE', 'DISABLED', 'UPDATE');
export type EMarketState = keyof typeof EMarketState;

/** The fields of an outcome that its button needs. */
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

/**
 * Returns whether the outcome is in the bet slip ("in" or "out"), being added ("coming") or being removed ("leaving").
 * A string is returned, because a new object would re-render hundreds of buttons after each change.
 */
const selectSlipStatus = (state: RootState, key: string) => {
  if (!key) return 'out';
  const { makeSelectIsOutcomeLoading, selectBasketOutcomeByKey } = slipSlot.content;
  const isInSlip = !!selectBasketOutcomeByKey(state, key);
  if (makeSelectIsOutcomeLoading(state, key)) return isInSlip ? 'leaving' : 'coming';
  return isInSlip ? 'in' : 'out';
};

export const useMarketState = ({ eventProbability, status }: MarketStateSource) => {
  const key = useMemo(() => getKey(eventProbability), [eventProbability]);
  const slipStatus = useAppSelector((state) => selectSlipStatus(state, key));
  const isSuspended = eventProbability?.tradingStatus === EventProbabilityTradingStatus.Suspended;

  const getState = (): EMarketState => {
    if (status === EventStatus.Suspended) return EMarketState.UPDATE;
    // An outcome in the slip stays pressable while it is suspended, so that the user can remove it.
    if (slipStatus === 'in' || slipStatus === 'leaving') return EMarketState.ACTIVE;
    return isSuspended ? EMarketState.DISABLED : EMarketState.ENABLED;
  };
  /** True while the app waits for the server to add the outcome to the bet slip, or to remove it. */
  const isLoading = slipStatus === 'coming' || slipStatus === 'leaving';
  const state = getState();
  return { state, stateEnum: useEnum(EMarketState, state), isLoading };
};

const SPINNER_DELAY_MS = 300;

/** Becomes true after a short delay, so that a spinner doesn't flicker when the wait is short. */
export const useIsSlow = (isWaiting: boolean) => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isWaiting]);
  return isSlow;
};
