import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useInject } from '@/core/ioc';
import type { RootState } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { BottomPanelTypes, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { selectBasketOutcomesLength } from '../selectors/outcomes';

/** The title of the panel for placing a single bet, and a button that opens the settings of the bet slip. */
export const FastOrdinarHeader = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { getState } = useStore<RootState>();
  const { Content, Surface } = useTokenSubTheme();
  const backgroundColor = Surface.BgPrimaryElevation;
  const openSettings = () =>
    openPanel({
      component: BottomPanelTypes.BasketSettings,
      backgroundColor,
      beforeClose: () => {
        // When the user turns on quick bets in the settings, the app clears the bet slip. The panel for a single bet
        // then stays closed, because there is no bet to show.
        if (selectBasketOutcomesLength(getState()) === 0) return;
        openPanel({ component: BottomPanelTypes.FastOrdinar, backgroundColor });
      },
    });
  return (
    <View style={styles.row}>
      <TextComponent
        text={get('ordinar')}
        size="xl20"
        weightType="bold"
        height="l"
        position="left"
        color={Content.Primary}
        style={styles.title}
      />
      <Icon
        name="Setting"
        size={20}
        color={Content.Secondary}
        accessibilityLabel={get('coupon setup')}
        onPress={openSettings}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  title: { flex: 1 },
});
