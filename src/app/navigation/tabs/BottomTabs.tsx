import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import { ButtonCoupon } from '@/bet-slip/tab-bar/ButtonCoupon';
import { QuickBetIndicator } from '@/bet-slip/tab-bar/QuickBetIndicator';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { useAppSelector } from '@/core/store';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { BottomTab } from './BottomTab';
import type { MainTab } from './main-tabs';
import { useTitleSize } from './useTitleSize';

/**
 * The background of the tab bar. Its upper corners are round while the bet slip contains outcomes. It is a separate
 * component, so that the tabs don't re-render when the user adds the first outcome.
 */
const Bar = observer(({ children }: PropsWithChildren) => {
  const styles = getStyleBottomTabs(useTokenSubTheme());
  const hasOutcomes = useAppSelector((state) => selectBasketOutcomesLength(state) > 0);
  return (
    <ShadowView
      type={EShadowViewTypes.Elevation8ptCards}
      extraStyles={[styles.bar, hasOutcomes && styles.rounded]}
    >
      {children}
    </ShadowView>
  );
});

interface BottomTabsProps {
  tabs: readonly MainTab[];
  state: { routes: readonly { name: string }[]; index: number };
}

/** The bottom tab bar. Hidden while the keyboard is open. */
export const BottomTabs = observer(({ tabs, state }: BottomTabsProps) => {
  const { keyboardIsVisible } = useInject(ILayoutServiceTid);
  const styles = getStyleBottomTabs(useTokenSubTheme());
  const { titleSize, isTight, measureTitle, measureBar } = useTitleSize(tabs.length);
  if (keyboardIsVisible) return null;
  const focused = state.routes[state.index]?.name;
  return (
    <>
      <QuickBetIndicator />
      <Bar>
        <ButtonCoupon />
        <View style={styles.tabs} role="tablist" onLayout={measureBar}>
          {tabs.map((tab) => (
            <BottomTab
              key={tab.name}
              tab={tab}
              isFocused={tab.name === focused}
              titleSize={titleSize}
              isTight={isTight}
              onTitleLayout={(event) => measureTitle(tab.name, event)}
            />
          ))}
        </View>
      </Bar>
    </>
  );
});

const getStyleBottomTabs = makeStyleSheetFromTheme(({ Surface }) => ({
  bar: { width: '100%', paddingTop: 8, paddingHorizontal: 8, backgroundColor: Surface.BgSecondary },
  rounded: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  tabs: { flexDirection: 'row', alignItems: 'center', minHeight: 41 },
}));
