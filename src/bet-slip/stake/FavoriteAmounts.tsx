import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { selectAccountBalance } from '@/account/provider/selectors';
import { formatAmount } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { selectCurrencyMinBet, useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Filter } from '@/ui/controls/chips';
import { ScrollingRow } from '@/ui/scrolling-row';
import { IFavoriteAmountsServiceTid } from '../services/favorite-amounts-service';
import { getFavoriteStake } from './favorite-stake';

interface FavoriteAmountsProps {
  /** The style of the row of buttons with favourite stakes, such as its padding. */
  containerStyle?: StyleProp<ViewStyle>;
  setOutcomeAmountQuick: (amount: string) => void;
}

/** Buttons that fill in one of the stakes that the user has saved as favourites. */
export const FavoriteAmounts = observer(({ containerStyle, setOutcomeAmountQuick }: FavoriteAmountsProps) => {
  const { amountType, amounts } = useInject(IFavoriteAmountsServiceTid);
  const balance = useAppSelector(selectAccountBalance);
  const minBet = useAppSelector(selectCurrencyMinBet);
  const currency = useGetCurrencyIcon();
  return (
    <ScrollingRow bounces={false} style={styles.row} contentContainerStyle={[styles.chips, containerStyle]}>
      {amounts[amountType].map((amount) => {
        const stake = getFavoriteStake(amount, amountType, balance, minBet);
        return (
          <Filter
            key={amount}
            title={formatAmount({ value: stake, currency })}
            keepsFocus
            onPress={() => setOutcomeAmountQuick(String(stake))}
          />
        );
      })}
    </ScrollingRow>
  );
});

const styles = StyleSheet.create({ row: { flexGrow: 0 }, chips: { gap: 8 } });
