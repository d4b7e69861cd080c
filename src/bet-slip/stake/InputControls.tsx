import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { selectAccountBalance } from '@/account/provider/selectors';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectCurrencyMinBet } from '@/sports-data/reference/account-currency';
import { Icon, type IconName } from '@/ui/icon';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { selectBasketBetTypeTab } from '../selectors/slip';
import { IFavoriteAmountsServiceTid } from '../services/favorite-amounts-service';
import { getFavoriteStake, getNextPosition } from './favorite-stake';
import { useBasketSetOutcomeAmount } from './useBasketSetOutcomeAmount';

const ICON_SIZE = 20;

interface ControlProps {
  iconName: IconName;
  label: string;
  onPress: () => void;
}

const Control = observer(({ iconName, label, onPress }: ControlProps) => {
  const { Content } = useTokenSubTheme();
  return (
    <Touchable
      role="button"
      aria-label={label}
      height={ICON_SIZE}
      // The touch area of each button is 44 points wide, so it extends beyond the button. With this width and the gaps
      // between the buttons, the touch areas don't overlap.
      width={28}
      fades
      keepsFocus
      onPress={onPress}
    >
      <Icon name={iconName} size={ICON_SIZE} color={Content.Secondary} />
    </Touchable>
  );
});

interface InputControlsProps {
  /** The outcome that the stake is for. Undefined if the stake is for all outcomes. */
  id?: string;
  value: string;
  onClear: () => void;
}

/** Buttons that clear the stake, or replace it by the next higher or lower one of the user's favourite stakes. */
export const InputControls = observer(({ id, value, onClear }: InputControlsProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { amountType, amounts } = useInject(IFavoriteAmountsServiceTid);
  const balance = useAppSelector(selectAccountBalance);
  const minBet = useAppSelector(selectCurrencyMinBet);
  const betType = useAppSelector(selectBasketBetTypeTab);
  const { setOutcomeAmountQuick } = useBasketSetOutcomeAmount(id ? 'Ordinar' : betType, id);
  const [position, setPosition] = useState<number>();
  const styles = getStyleFavoriteAmountsControls(useTokenSubTheme());

  const move = (step: 1 | -1) => {
    const shown = amounts[amountType];
    const next = getNextPosition(position, step, shown.length);
    const amount = shown[next];
    if (amount === undefined) return;
    setPosition(next);
    setOutcomeAmountQuick(String(getFavoriteStake(amount, amountType, balance, minBet)));
  };
  const clear = () => {
    setPosition(undefined);
    setOutcomeAmountQuick('');
    onClear();
  };

  return (
    <View style={styles.row}>
      {!!value && <Control iconName="FilledClose" label={get('clear')} onPress={clear} />}
      <View style={styles.steps}>
        <Control iconName="Minus" label="−" onPress={() => move(-1)} />
        <View style={styles.divider} />
        <Control iconName="Plus" label="+" onPress={() => move(1)} />
      </View>
    </View>
  );
});

const getStyleFavoriteAmountsControls = makeStyleSheetFromTheme(({ Divider }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: 72 },
  divider: { width: 1, height: 16, backgroundColor: Divider.Primary },
}));
