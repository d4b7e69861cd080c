import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatAmountForBackend, isAmbiguousAmount, maskValue } from '@/core/amounts/input';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Button } from '@/ui/buttons';
import type { PanelContentProps } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { readStake } from '../rules/read-stake';
import { EAmountType, IFavoriteAmountsServiceTid } from '../services/favorite-amounts-service';
import { replaceInputValue } from '../stake/input-value';
import { AmountField } from './AmountField';

const MOST_PER_CENT = 100;

/** Returns the typed percentage as text. A number would lose the point of "2." while the user is typing 2.5. */
const readShare = (text: string) => {
  const [, whole, decimals = ''] = /^(\d*)(\.\d{0,2})?/.exec(formatAmountForBackend(text)) ?? [];
  return Number(whole) < MOST_PER_CENT ? `${Number(whole)}${decimals}` : String(MOST_PER_CENT);
};

/** Returns the typed amount, or undefined if the text isn't an amount. `before` is the amount before the change. */
const readTyped = (text: string, before: string, type: EAmountType) => {
  if (type === EAmountType.PERCENTAGE) return readShare(text);
  const { isValid, amount } = replaceInputValue(text, before);
  return isValid ? amount : undefined;
};

/** Lets the user add a favourite stake. The bet slip then has a button that fills in this stake. */
export const FavoriteAmountPanel = observer(({ closePanel }: PanelContentProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { amountType, addAmount } = useInject(IFavoriteAmountsServiceTid);
  const currency = useGetCurrencyIcon();
  const [text, setText] = useState('');
  const add = () => {
    if (isAmbiguousAmount(text)) return;
    addAmount(readStake(text));
    closePanel();
  };
  return (
    <View style={styles.content}>
      <TextComponent text={get('add favorite amount')} size="l16" weightType="bold" />
      <AmountField
        label={get('add favorite amount')}
        sign={amountType === EAmountType.CURRENCY ? currency : '%'}
        text={maskValue(text)}
        autoFocus
        onChangeText={(typed) => setText(readTyped(typed, text, amountType) ?? text)}
      />
      <Button text={get('add')} onPress={add} />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 12, paddingBottom: 12, paddingHorizontal: 16 },
});
