import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { PillButton } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { Touchable } from '@/ui/touchable';
import { UserAccountBalance } from './UserAccountBalance';
import { useIsBalanceHidden } from './useBalanceFormatter';

interface OlderBalanceProps {
  backgroundColor: string;
  textColor: string;
  whiteMode: boolean;
  onPress: () => void;
}

/**
 * Shows the balance if the feature flag `NAVIGATION_REWORK` is off: a currency sign, the amount and a button for
 * deposits.
 */
export const OlderBalance = observer(
  ({ backgroundColor, textColor, whiteMode, onPress }: OlderBalanceProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const isHidden = useIsBalanceHidden();
    return (
      <View style={styles.row}>
        <View style={styles.currency}>
          <Icon name="CurrencyHolderFrame" color={backgroundColor} />
          <TextComponent
            text={useGetCurrencyIcon()}
            size="s12"
            weightType="semibold"
            color={textColor}
            style={styles.symbol}
          />
        </View>
        <Touchable height={32} fades onPress={onPress} style={[styles.amount, { backgroundColor }]}>
          {!isHidden && <UserAccountBalance isAnimatedBalance textColor={textColor} />}
          <PillButton text={get('top up')} whiteMode={whiteMode} onPress={onPress} />
        </Touchable>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  currency: { alignItems: 'center', justifyContent: 'center' },
  symbol: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  amount: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingLeft: 4,
    borderTopRightRadius: 18,
    borderBottomRightRadius: 18,
  },
});
