import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { BalanceAmountBlock } from './BalanceAmountBlock';
import { BalanceButtons } from './BalanceButtons';

export const WalletIcon = observer(() => {
  const tokens = useTokenSubTheme();
  return (
    <View style={getStyleBalance(tokens).wallet}>
      <Icon name="Wallet" size={12} color={tokens.Content.PermanentWhite} />
    </View>
  );
});

const BalancePanel = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleBalance(tokens);
  return (
    <View style={styles.panel}>
      <View style={styles.title}>
        <WalletIcon />
        <TextComponent
          text={get('your balance')}
          size="l16"
          weightType="bold"
          color={tokens.Content.Primary}
          testID="profile.balance_block.title"
        />
      </View>
      <BalanceAmountBlock />
      <BalanceButtons />
    </View>
  );
});

/** Shows the balance, with buttons for deposits, withdrawals and past payments. */
export const Balance = observer(() => {
  const styles = getStyleBalance(useTokenSubTheme());
  if (!globalConfig.FEATURE_FLAGS.PROFILE_MAIN) return <BalancePanel />;
  return (
    <ShadowView type="Elevation8ptCards" extraStyles={styles.card}>
      <BalanceAmountBlock />
      <BalanceButtons />
    </ShadowView>
  );
});

export const getStyleBalance = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { gap: 16, padding: 16, borderRadius: 24, backgroundColor: Surface.AccentPrimary },
  panel: {
    gap: 12,
    padding: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Surface.BgTertiary,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wallet: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: GlobalColors.Green[60],
  },
}));
