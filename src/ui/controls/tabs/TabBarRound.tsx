import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { type BarProps, TabBar, type TabProps } from './TabBar';

const TabRound = observer(({ el, isActive, onPress }: TabProps) => {
  const theme = useSubTheme(subThemeTabRound);
  const tabColors = isActive ? theme.active : theme.inactive;
  return (
    <Touchable role="tab" aria-selected={isActive} fades onPress={onPress} style={styles.tab}>
      <View style={[styles.circle, { backgroundColor: tabColors.circle }]}>
        <Icon name="CasinoCards" size={20} color={tabColors.icon} isActive={isActive} />
      </View>
      <TextComponent
        text={el.textLabel}
        size="xxs10"
        weightType="normal"
        color={tabColors.label}
        textStyle={styles.label}
      />
    </Touchable>
  );
});

/** Returns the tabs without a container. The parent component arranges them in a row or scroll view. */
export const TabBarRound = ({ vm }: BarProps) => <TabBar vm={vm} Component={TabRound} />;

const { surface, content } = colors;

const subThemeTabRound = makeSubThemeTable<
  Record<'active' | 'inactive', Record<'circle' | 'icon' | 'label', string>>
>(
  {
    active: { circle: surface.accentSecondary, icon: content.inverse, label: content.primary },
    inactive: { circle: surface.shadowSecondary, icon: content.secondary, label: content.secondary },
  },
  {
    active: { circle: surface.accentSecondaryDark, icon: content.inverseDark, label: content.primaryDark },
    inactive: {
      circle: surface.shadowSecondaryDark,
      icon: content.secondaryDark,
      label: content.secondaryDark,
    },
  },
);

const styles = StyleSheet.create({
  tab: { alignItems: 'center', gap: 4, marginRight: 12 },
  circle: { width: 52, height: 52, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 14 },
});
