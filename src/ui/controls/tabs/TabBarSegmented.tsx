import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/platform/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { type BarProps, TabBar, type TabOfBarProps } from './TabBar';
import { useTabLabel } from './useTabLabel';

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

export const TabBarSegmented = observer(({ vm, style }: BarProps) => (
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
