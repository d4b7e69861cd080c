import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectCurrencyMinBet, useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { IQuickBetServiceTid } from '../services/quick-bet-service';

/**
 * Returns the text for quick bets in the settings, such as "Active: 50 €". Users place quick bets by a long press on an
 * odds button.
 */
export const useQuickBetText = () => {
  const { get } = useInject(ILocalizationServiceTid);
  const { isQuickBetEnable, quickBetAmount } = useInject(IQuickBetServiceTid);
  const smallest = useAppSelector(selectCurrencyMinBet);
  const currency = useGetCurrencyIcon() ?? '';
  if (!isQuickBetEnable) return get('not active quick bet');
  return `${get('active quick bet')}: ${quickBetAmount || smallest} ${currency}`.trimEnd();
};
