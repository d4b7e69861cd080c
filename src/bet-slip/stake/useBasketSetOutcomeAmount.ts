import { useMemo } from 'react';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { IBasketStoreTid } from '../services/basket-store';
import { basketProviderActions as actions } from '../state/slice';
import type { EBetTypes } from '../vocabulary/bet-types';
import { replaceInputValue, validateBasketInputValue } from './input-value';

/** For each bet type, a function that creates the Redux action to store the user's stake. */
const BASKET_SET_OUTCOME_ACTIONS = {
  Ordinar: (amount: string, outcomeId: string) => actions.setOrdinarAmount({ outcomeId, amount }),
  Express: (amount: string) => actions.setExpressAmount({ amount }),
  System: (amount: string) => actions.setSystemAmount({ amount }),
} satisfies Record<EBetTypes, unknown>;

/**
 * Returns functions that store a stake. For single bets, `ownId` is the id of the outcome on which the user bets.
 * Without `ownId`, the stake is stored for the outcome whose stake field had the focus last.
 */
export const useBasketSetOutcomeAmount = (betType: EBetTypes, ownId?: string) => {
  const dispatch = useAppDispatch();
  const basket = useInject(IBasketStoreTid);

  return useMemo(() => {
    const store = (amount: string) => {
      const outcomeId = ownId ?? basket.activeOutcome?.outcomeId;
      if (betType !== 'Ordinar') {
        dispatch(BASKET_SET_OUTCOME_ACTIONS[betType](amount));
      } else if (outcomeId) {
        dispatch(BASKET_SET_OUTCOME_ACTIONS.Ordinar(amount, outcomeId));
        if (outcomeId === basket.rememberedStakeOf) basket.setRememberedStakeOf(undefined);
      }
    };
    /** Stores a stake, for example after the user has pressed the button of a favourite stake. */
    const setOutcomeAmountQuick = (amount: string) =>
      store(betType === 'Ordinar' ? amount : validateBasketInputValue(amount));
    /** Stores the stake after the user has changed the text of the field. `before` is the stake before the change. */
    const setOutcomeAmount = (text: string, before: string) => {
      const { isValid, amount } = replaceInputValue(text, before);
      if (isValid) store(amount);
    };
    return { setOutcomeAmount, setOutcomeAmountQuick };
  }, [betType, ownId, basket, dispatch]);
};

/**
 * Returns a function to call when an outcome's stake field gets the focus. If the user then presses the button of a
 * favourite stake, the app fills in this field.
 */
export const useBasketInputHandlers = (outcomeId: string, onInputFocus?: () => void) => {
  const { setActiveOutcome } = useInject(IBasketStoreTid);
  const handleInputFocus = () => {
    onInputFocus?.();
    setActiveOutcome({ outcomeId });
  };
  return { handleInputFocus };
};
