import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';
import { TextComponent } from '@/ui/text';
import { HIDDEN_AMOUNT, useBalanceFormatter, useIsBalanceHidden } from './useBalanceFormatter';

interface BalanceTextProps {
  balance: string;
  textColor: string;
}

export const UserAccountBalanceAnimation = observer(({ balance, textColor }: BalanceTextProps) => (
  <TextComponent
    text={balance}
    size="s12"
    height="s"
    weightType={globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK ? 'bold' : 'semibold'}
    color={textColor}
    numberOfLines={1}
    withoutContainer
  />
));

interface UserAccountBalanceProps {
  isAnimatedBalance: boolean;
  textColor: string;
}

/** The balance with its currency, or a placeholder until the account is loaded. */
export const UserAccountBalance = observer(({ isAnimatedBalance, textColor }: UserAccountBalanceProps) => {
  const { availableBalance } = useBalanceFormatter(true);
  const isHidden = useIsBalanceHidden();
  const currency = useGetCurrencyIcon() ?? '';
  const hidden = globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK
    ? `${currency} ${HIDDEN_AMOUNT}`
    : HIDDEN_AMOUNT;
  if (!availableBalance) {
    return (
      <SkeletonMask style={styles.row}>
        <SkeletonBlock style={styles.awaited} />
      </SkeletonMask>
    );
  }
  return (
    <View style={styles.row}>
      {isAnimatedBalance && (
        <UserAccountBalanceAnimation balance={isHidden ? hidden : availableBalance} textColor={textColor} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  awaited: { width: 64, height: 12, borderRadius: 6 },
});
