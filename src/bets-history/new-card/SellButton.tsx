import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/core/amounts/format';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Button, buttonSizes } from '@/ui/buttons';
import { selectCashoutByBetId, selectIsMakeCashoutLoading } from '../cash-out/selectors';
import { betsHistoryProviderActions } from '../data/slice';

interface SellButtonProps {
  betId: string;
  /** Prices come and go while it does: the card keeps the button's room, or the list would move with each of them. */
  isRunning: boolean;
}

/** Offers the price that the server pays for the bet now, if any. */
export const SellButton = observer(({ betId, isRunning }: SellButtonProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const dispatch = useAppDispatch();
  const currency = useGetCurrencyIcon();
  const offer = useAppSelector((state) => selectCashoutByBetId(state, betId));
  const isSelling = useAppSelector(selectIsMakeCashoutLoading);
  if (!globalConfig.FEATURE_FLAGS.CASHOUT) return null;
  if (!offer || offer.outdated || !(offer.amount > 0)) return isRunning && <View style={styles.room} />;
  return (
    <Button
      size="M"
      type="SECONDARY"
      text={get('sell for', { amount: formatAmount({ value: offer.amount, currency }) })}
      disabled={isSelling}
      onPress={() => dispatch(betsHistoryProviderActions.setCurrentCashout({ betId }))}
    />
  );
});

const styles = StyleSheet.create({ room: { height: buttonSizes.M.minHeight } });
