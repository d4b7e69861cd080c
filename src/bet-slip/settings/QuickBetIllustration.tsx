import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Icon } from '@/ui/icon';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { addOpacityColor } from '@/ui/theme/add-opacity-color';

/** A drawing of three odds buttons, with a long press on the middle one. */
export const QuickBetIllustration = observer(() => {
  const { Content, ...tokens } = useTokenSubTheme();
  const styles = getStyleQuickBetIllustration({ Content, ...tokens });
  return (
    <View aria-hidden style={styles.row}>
      <View style={styles.odd} />
      <View style={styles.wave}>
        <View style={styles.wave}>
          <View style={[styles.odd, styles.held]}>
            <Icon name="LightningFilled" size={24} color={Content.PermanentWhite} />
          </View>
        </View>
      </View>
      <View style={styles.odd} />
    </View>
  );
});

const getStyleQuickBetIllustration = makeStyleSheetFromTheme(({ Surface }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  odd: { width: 72, height: 44, borderRadius: 12, backgroundColor: Surface.ShadowPrimary },
  held: { alignItems: 'center', justifyContent: 'center', backgroundColor: GlobalColors.Purple },
  wave: { padding: 12, borderRadius: 28, backgroundColor: addOpacityColor(GlobalColors.Purple, 15) },
}));
