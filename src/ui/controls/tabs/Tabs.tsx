import { observer } from 'mobx-react-lite';
import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/text';
import { Icon } from '../../icon';
import { TextComponent } from '../../text';
import {
  colors,
  fonts,
  makeStyleSheetFromTheme,
  makeSubThemeTable,
  useSubTheme,
  useTokenSubTheme,
} from '../../theme';
import { Touchable } from '../../touchable';
import { type BarProps, TabBar, type TabOfBarProps, type TabProps } from './TabBar';
import { TabBarCommon } from './TabBarCommon';
import { TabBarSport } from './TabBarSport';
import { useTabLabel } from './useTabLabel';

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
const TabBarRound = ({ vm }: BarProps) => <TabBar vm={vm} Component={TabRound} />;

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

const TabSegmented = observer(({ ref, el, isActive, showDivider, onPress }: TabOfBarProps) => {
  const styles = getStyleTabSegmented(useTokenSubTheme());
  return (
    <>
      <Touchable
        ref={ref}
        role="tab"
        aria-selected={isActive}
        height={HEIGHT}
        fades={!isActive}
        onPress={onPress}
        style={[styles.segment, isActive && styles.activeSegment]}
      >
        <Text style={[styles.label, isActive && styles.activeLabel]}>{useTabLabel(el)}</Text>
      </Touchable>
      {showDivider && <View style={styles.divider} />}
    </>
  );
});

const TabBarSegmented = observer(({ vm, style }: BarProps) => (
  <View role="tablist" style={[getStyleTabBarSegmented(useTokenSubTheme()).bar, style]}>
    <TabBar vm={vm} Component={TabSegmented} />
  </View>
));

const HEIGHT = 28;

const getStyleTabBarSegmented = makeStyleSheetFromTheme(({ Surface }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 2,
    borderRadius: 10,
    backgroundColor: Surface.ShadowPrimary,
  },
}));

const getStyleTabSegmented = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  // A tab with a long word becomes wider than the others, so that the word doesn't break.
  segment: { flex: 1, minWidth: 'auto', paddingVertical: 6, paddingHorizontal: 4, borderRadius: 8 },
  activeSegment: { backgroundColor: Surface.AccentAdditional },
  label: {
    textAlign: 'center',
    fontSize: fonts.size.s,
    lineHeight: 16,
    fontWeight: fonts.weight.semiBold,
    color: Content.Light,
  },
  activeLabel: { color: Content.Primary },
  divider: { width: 1, height: 16, backgroundColor: Divider.Primary },
}));

export const ETabsType = {
  COMMON: 'TabType_common',
  ROUND: 'TabType_round',
  SEGMENTED: 'TabType_segmented',
  SPORT: 'TabType_sport',
} as const;
export type ETabsType = (typeof ETabsType)[keyof typeof ETabsType];

const TABS_CONTENT: Partial<Record<string, ComponentType<BarProps>>> = {
  [ETabsType.COMMON]: TabBarCommon,
  [ETabsType.ROUND]: TabBarRound,
  [ETabsType.SEGMENTED]: TabBarSegmented,
  [ETabsType.SPORT]: TabBarSport,
};

export const Tabs = memo(({ type, ...props }: BarProps & { type: ETabsType }) => {
  const Bar = TABS_CONTENT[type];
  return Bar && <Bar {...props} />;
});
