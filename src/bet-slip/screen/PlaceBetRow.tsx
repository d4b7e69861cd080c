import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet, View } from 'react-native';
import { selectAccountBalance } from '@/account/provider/selectors';
import { formatAmount, UNREADABLE } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { IconButton } from '@/ui/buttons';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { DOUBLE_TAP_MS } from '@/ui/touchable/double-tap';
import { PlaceBetButton } from '../place-bet/PlaceBetButton';
import { MovedRowsShield, RefusedBetShield, ReturnedOddsShield } from '../place-bet/PlaceBetShields';
import { BASKET_FOOTER_CONSTANTS } from './footer-rows';

/** A button that opens the settings of the bet slip, for example what to do if odds change. */
const BasketFooterModifiedOdds = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { Surface } = useTokenSubTheme();
  const open = () => {
    Keyboard.dismiss();
    openPanel({ component: BottomPanelTypes.BasketSettings, backgroundColor: Surface.BgPrimary });
  };
  return <IconButton size="M" iconName="Setting" accessibilityLabel={get('coupon setup')} onPress={open} />;
});

const BasketFooterBalance = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  const balance = useAppSelector(selectAccountBalance);
  const currency = useGetCurrencyIcon();
  return (
    <>
      <View style={styles.balance}>
        <TextComponent
          text={get('your balance')}
          size="xxs10"
          weightType="normal"
          position="left"
          color={Content.Secondary}
          numberOfLines={1}
        />
        <TextComponent
          text={Number.isNaN(balance) ? UNREADABLE : formatAmount({ value: balance.toFixed(2), currency })}
          size="s12"
          weightType="semibold"
          height="s"
          position="left"
          color={Content.Primary}
          numberOfLines={1}
          ellipsizeMode="head"
        />
      </View>
      <IconButton
        size="S"
        iconName="Plus"
        accessibilityLabel={get('top up balance')}
        onPress={() => navigate(CommonScreenName.Balance)}
      />
    </>
  );
});

/**
 * Shows the balance beside the "Place bet" button. The button wraps to a new line if the balance is long, so that the
 * balance isn't cut off.
 */
export const PlaceBetRow = () => (
  <View style={styles.row}>
    <BasketFooterModifiedOdds />
    <BasketFooterBalance />
    <View style={styles.button}>
      <PlaceBetButton />
      <MovedRowsShield duration={DOUBLE_TAP_MS} />
      <RefusedBetShield />
      <ReturnedOddsShield />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    minHeight: BASKET_FOOTER_CONSTANTS.defaultHeight,
    paddingTop: 12,
    paddingHorizontal: 16,
  },
  balance: { flexShrink: 1, minWidth: 0 },
  button: { flexGrow: 1 },
});
