import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { enumIncludes } from '@/core/utils/values';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button, IconButton } from '@/ui/buttons';
import { TagEditable } from '@/ui/controls/chips';
import { ETabsType, type TabEntry, Tabs, TabsVM } from '@/ui/controls/tabs';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { useTokenSubTheme } from '@/ui/theme';
import { PressShield } from '@/ui/touchable/PressShield';
import { EAmountType, IFavoriteAmountsServiceTid } from '../services/favorite-amounts-service';

/**
 * Returns a function that opens a panel for adding a favourite stake. In the bet slip, this panel replaces the
 * settings. The settings appear again when this panel closes.
 */
const useOpenAmountPanel = () => {
  const { openPanel } = useInject(IBottomPanelVMTid);
  const navigation = useInject(INavigationServiceTid);
  const backgroundColor = useTokenSubTheme().Surface.BgPrimaryElevation;
  return () => {
    const isInSlip = navigation.currentRoute?.name === CommonScreenName.BasketModal;
    openPanel({
      component: BottomPanelTypes.FavoriteAmountPanel,
      backgroundColor,
      runOnlyBefore: isInSlip,
      beforeClose: isInSlip
        ? () => openPanel({ component: BottomPanelTypes.BasketSettings, backgroundColor })
        : undefined,
    });
  };
};

const kinds: readonly TabEntry[] = [
  { id: EAmountType.CURRENCY, translationLabel: 'in currency' },
  { id: EAmountType.PERCENTAGE, translationLabel: 'percentage of balance' },
];

const FavoriteAmounts = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { amountType, amounts, removeAmount } = useInject(IFavoriteAmountsServiceTid);
  const openAmountPanel = useOpenAmountPanel();
  const shown = amounts[amountType];
  if (shown.length === 0) {
    return <Button type="SECONDARY" size="M" text={get('add amount')} onPress={openAmountPanel} />;
  }
  return (
    <View style={styles.tags}>
      <IconButton size="S" iconName="Plus" accessibilityLabel={get('add amount')} onPress={openAmountPanel} />
      {shown.map((amount, position) => (
        <TagEditable
          key={amount}
          title={formatAmount({ value: amount })}
          onPress={() => removeAmount(position)}
        />
      ))}
    </View>
  );
});

/** Lets the user edit the list of favourite stakes, either as amounts of money or as percentages of the balance. */
export const FavoriteAmountsSetting = observer(() => {
  const { amountType, amounts, setAmountType } = useInject(IFavoriteAmountsServiceTid);
  const vm = useMemo(
    () =>
      new TabsVM(kinds, amountType, (kind) => {
        if (enumIncludes(EAmountType, kind)) setAmountType(kind);
      }),
    [amountType, setAmountType],
  );
  return (
    <View style={styles.block}>
      <Tabs type={ETabsType.SEGMENTED} vm={vm} />
      <View>
        <FavoriteAmounts />
        {/* Ignore presses for a moment after an amount was removed. Otherwise a double tap would remove the next
            one, too. */}
        <PressShield key={amounts[amountType].length} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
