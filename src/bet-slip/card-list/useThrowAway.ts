import { useEffect, useState } from 'react';
import type { BasketOutcome } from '@/api/models/basket';
import { useAppDispatch } from '@/core/store';
import { getBasketOutcomeKey } from '@/markets/slip-access/basket-outcome-key';
import { basketProviderActions } from '../state/slice';

/**
 * Takes an outcome out of the slip as soon as its card has closed, or has gone with the screen. From the press on it
 * counts as being removed, or a quick hand would still bet on it.
 */
export const useThrowAway = (outcome: BasketOutcome) => {
  const dispatch = useAppDispatch();
  const [isThrownAway, setIsThrownAway] = useState(false);
  const outcomeId = outcome.id;
  const outcomeKey = getBasketOutcomeKey(outcome);

  useEffect(() => {
    if (!isThrownAway) return;
    dispatch(basketProviderActions.addLoadingOutcomeKey(outcomeKey));
    return () => void dispatch(basketProviderActions.deleteBasketOutcome({ outcomeId, outcomeKey }));
  }, [isThrownAway, outcomeId, outcomeKey, dispatch]);

  return { isThrownAway, setIsThrownAway };
};
