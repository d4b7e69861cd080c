import { useMemo } from 'react';
import type { TextInputChangeEvent } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { IBasketStoreTid } from '../services/basket-store';
import { basketProviderActions as actions } from '../state/slice';
import type { EBetTypes } from '../vocabulary/bet-types';
import { replaceInputValue, validateBasketInputValue } from './input-value';

/** What stores a stake of each type of bet. */
const BASKET_SET_OUTCOME_ACTIONS = {
  Ordinar: (amount: string, outcomeId: string) => actions.setOrdinarAmount({ outcomeId, amount }),
  Express: (amount: string) => actions.setExpressAmount({ amount: validateBasketInputValue(amount) }),
  System: (amount: string) => actions.setSystemAmount({ amount: validateBasketInputValue(amount) }),
} satisfies Record<EBetTypes, unknown>;

/**
 * Stores stakes. A field names the outcome that its own are for. Without a name that of a single bet goes to the field
 * that has the caret at this moment, not at the last drawing.
 */
export const useBasketSetOutcomeAmount = (betType: EBetTypes, ownId?: string) => {
  const dispatch = useAppDispatch();
  const basket = useInject(IBasketStoreTid);

  return useMemo(() => {
    /** An amount that the app gives: of a chip, say. */
    const setOutcomeAmountQuick = (amount: string) => {
      const outcomeId = ownId ?? basket.activeOutcome?.outcomeId;
      if (betType !== 'Ordinar') {
        dispatch(BASKET_SET_OUTCOME_ACTIONS[betType](amount));
      } else if (outcomeId) {
        dispatch(BASKET_SET_OUTCOME_ACTIONS.Ordinar(amount, outcomeId));
        if (outcomeId === basket.rememberedStakeOf) basket.setRememberedStakeOf(undefined);
      }
    };
    /** What a key or a paste has made of the field's text. */
    const setOutcomeAmount = ({ nativeEvent }: Pick<TextInputChangeEvent, 'nativeEvent'>) => {
      const { isValid, amount } = replaceInputValue(nativeEvent.text);
      if (isValid) setOutcomeAmountQuick(amount);
    };
    return { setOutcomeAmount, setOutcomeAmountQuick };
  }, [betType, ownId, basket, dispatch]);
};

/** The stake field of a single bet makes its outcome the active one. */
export const useBasketInputHandlers = (outcomeId: string, onInputFocus?: () => void) => {
  const { setActiveOutcome } = useInject(IBasketStoreTid);
  const handleInputFocus = () => {
    onInputFocus?.();
    setActiveOutcome({ outcomeId });
  };
  return { handleInputFocus };
};
