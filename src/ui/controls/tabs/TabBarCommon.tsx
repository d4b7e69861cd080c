import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';
import { colors, fonts, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { type BarProps, TabBar, type TabProps } from './TabBar';
import { useTabLabel } from './useTabLabel';

export const TabCommon = observer(({ el, isActive, onPress }: TabProps) => {
  const { active, inactive } = useSubTheme(subThemeTabCommon);
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      height={LINE_HEIGHT}
      fades
      onPress={onPress}
      style={styles.tab}
    >
      <Text style={[styles.label, isActive ? active : inactive]}>{useTabLabel(el)}</Text>
    </Touchable>
  );
});

export const TabBarCommon = ({ vm, style }: BarProps) => (
  <View role="tablist" style={[styles.bar, style]}>
    <TabBar vm={vm} Component={TabCommon} />
  </View>
);

const LINE_HEIGHT = 32;

const { content, icon } = colors;

const subThemeTabCommon = makeSubThemeTable<Record<'active' | 'inactive', { color: string }>>(
  { active: { color: content.primary }, inactive: { color: icon.ghost } },
  { active: { color: content.primaryDark }, inactive: { color: icon.ghostDark } },
);

const styles = StyleSheet.create({
  // Wrap tabs with long labels into a second row, because they don't fit the screen.
  bar: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
  tab: { marginRight: 12 },
  label: { fontSize: fonts.size.xxl, lineHeight: LINE_HEIGHT, fontWeight: fonts.weight.bold },
});
