import { makeQuickBet } from '@/bet-slip/quick-bet/make-quick-bet';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import {
  makeSelectIsOutcomeLoading,
  selectBasketOutcomeByKey,
  selectCoefficientStatusOnChanged,
} from '@/bet-slip/selectors/slip';
import { IQuickBetServiceTid } from '@/bet-slip/services/quick-bet-service';
import { basketProviderActions } from '@/bet-slip/state/slice';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { slipSlot } from '@/markets/slip-access/slip-slot';
import { later } from '@/ui/later';
import { panelSlots } from '@/ui/overlays/panel';
import { outcomesCountSlot } from '@/ui/overlays/snackbar';

export const fillForBetSlip = () => {
  slipSlot.fill({
    selectBasketOutcomeByKey,
    makeSelectIsOutcomeLoading,
    selectCoefficientStatusOnChanged,
    toggleOutcome: (outcome) => store.dispatch(basketProviderActions.addOutcomeToBasket(outcome)),
    getQuickBetSettings: () => container.get(IQuickBetServiceTid),
    makeQuickBet,
  });
  outcomesCountSlot.fill(selectBasketOutcomesLength);
  panelSlots.FastOrdinar.fill(later(() => import('@/app/deferred'), 'FastOrdinar'));
  panelSlots.BasketSettings.fill(later(() => import('@/app/deferred'), 'BasketSettingsPanel'));
  panelSlots.FavoriteAmountPanel.fill(later(() => import('@/app/deferred'), 'FavoriteAmountPanel'));
};
