import { observer } from 'mobx-react-lite';
import { formatAmountLocaleString } from '@/core/amounts/format';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Button } from '@/ui/buttons';
import { selectCashoutByBetId, selectIsMakeCashoutLoading } from '../cash-out/selectors';
import { betsHistoryProviderActions } from '../data/slice';

/** Offers the price that the server pays for the bet now, if any. */
export const SellButton = observer(({ betId }: { betId: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const currency = useGetCurrencyIcon();
  const offer = useAppSelector((state) => selectCashoutByBetId(state, betId));
  const isSelling = useAppSelector(selectIsMakeCashoutLoading);
  if (!globalConfig.FEATURE_FLAGS.CASHOUT || !offer || offer.outdated || !(offer.amount > 0)) return null;
  return (
    <Button
      size="M"
      type="SECONDARY"
      text={get('sell for', { amount: formatAmountLocaleString({ value: offer.amount, currency }) })}
      disabled={isSelling}
      onPress={() => dispatch(betsHistoryProviderActions.setCurrentCashout({ betId }))}
    />
  );
});
