import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EBalanceFlowTypes } from '@/payments/balance-flow-types';
import { ButtonVertical } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { BalanceAmountBlock } from './BalanceAmountBlock';

/** The buttons that open the list of past payments, the form for a withdrawal and the form for a deposit. */
const BalanceButtons = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const styles = getStyleBalanceButtons(useTokenSubTheme());
  const isFlat = globalConfig.FEATURE_FLAGS.PROFILE_MAIN;
  const openFlow = (type: EBalanceFlowTypes) => () => navigate(CommonScreenName.Balance, { type });
  return (
    <View style={styles.row}>
      <View style={styles.container}>
        <ButtonVertical
          type="SECONDARY"
          text={get('history')}
          iconName={isFlat ? 'NewHistoryLine' : 'ReverseTime'}
          onPress={() => navigate(CommonScreenName.BalanceHistory)}
          testID="profile.history_button"
        />
      </View>
      <View style={styles.container}>
        <ButtonVertical
          type="SECONDARY"
          text={get('withdraw')}
          iconName={isFlat ? 'LineArrowUpBold' : 'LineArrowDown'}
          onPress={openFlow(EBalanceFlowTypes.Withdraw)}
          testID="profile.withdraw_button"
        />
      </View>
      <View style={styles.container}>
        <ButtonVertical
          text={get('top up')}
          iconName={isFlat ? 'PlusLine' : 'Plus'}
          onPress={openFlow(EBalanceFlowTypes.Deposit)}
          testID="profile.deposit_button"
        />
      </View>
    </View>
  );
});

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

const getStyleBalanceButtons = makeStyleSheetFromTheme(() => ({
  row: { flexDirection: 'row', gap: 8 },
  container: { flex: 1 },
}));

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
