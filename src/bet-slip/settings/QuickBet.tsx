import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { useInject } from '@/core/ioc';
import { type RootState, useAppDispatch } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { SettingItem } from '@/ui/blocks/SettingItem';
import { createToggle } from '@/ui/controls/toggle';
import { IModalVMTid, ModalAction } from '@/ui/overlays/modal';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { selectBasketOutcomesLength } from '../selectors/outcomes';
import { IQuickBetServiceTid } from '../services/quick-bet-service';
import { basketProviderActions } from '../state/slice';
import { QuickBetInput } from './QuickBetInput';

/**
 * Asks the user whether to clear the bet slip and turn on quick bets, which are placed by a long press on an odds
 * button.
 */
const EnableQuickBet = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { toggleQuickBet } = useInject(IQuickBetServiceTid);
  const dispatch = useAppDispatch();
  const clear = () => {
    dispatch(basketProviderActions.deleteBasket());
    toggleQuickBet();
  };
  return (
    <ModalAction
      title={get('clear basket')}
      subtitle={get('clear basket for quick bet')}
      buttons={[
        { text: get('clear basket'), type: 'DEFAULT', onPress: clear },
        { text: get('cancel'), type: 'NEGATIVE' },
      ]}
    />
  );
});

/** Turns quick bets, which the user places by a long press on an odds button, on or off, and sets their stake. */
export const QuickBet = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openModal } = useInject(IModalVMTid);
  const { isQuickBetEnable, toggleQuickBet } = useInject(IQuickBetServiceTid);
  const { getState } = useStore<RootState>();
  const styles = getStyleQuickBet(useTokenSubTheme());
  const press = () => {
    if (selectBasketOutcomesLength(getState()) === 0) toggleQuickBet();
    else openModal({ component: <EnableQuickBet />, modalId: 'EnableQuickBet' });
  };
  return (
    <View style={styles.card}>
      <SettingItem
        title="quick bet"
        iconName="LightningFilled"
        toggle={createToggle(isQuickBetEnable, press)}
      />
      {isQuickBetEnable && (
        <View style={styles.amount}>
          <TextComponent text={get('quick bet amount')} size="m14" height="m" position="left" />
          <QuickBetInput />
        </View>
      )}
    </View>
  );
});

const getStyleQuickBet = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  card: { borderRadius: 16, backgroundColor: Surface.BgTertiary },
  amount: { gap: 8, padding: 16, borderTopWidth: 1, borderTopColor: Divider.Primary },
}));
