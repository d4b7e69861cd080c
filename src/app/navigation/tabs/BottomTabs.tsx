import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { selectBasketOutcomesLength } from '@/bet-slip/selectors/outcomes';
import { ButtonCoupon } from '@/bet-slip/tab-bar/ButtonCoupon';
import { QuickBetIndicator } from '@/bet-slip/tab-bar/QuickBetIndicator';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { INavigationServiceTid } from '@/core/navigation';
import { IScrollRefStoreTid } from '@/core/services/scroll-ref-store';
import { useAppSelector } from '@/core/store';
import { MainBottomTabsIconsMap } from '@/icons/animations';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EShadowViewTypes, ShadowView } from '@/ui/shadow';
import { MainTabsLottieView, type TabIconHandle } from '@/ui/tab-icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { Touchable } from '@/ui/touchable';
import type { MainTab } from './main-tabs';
import { TITLE_SPACE, useTitleSize } from './useTitleSize';

const END_FRAME = 20;

/**
 * Animates a tab's icon when the user presses the tab. The icon of the open tab is also animated at the app's start,
 * and when the theme changes.
 */
const useIconAnimation = (isFocused: boolean) => {
  const { currentSubThemeSettled: theme } = useInject(ISubThemeServiceTid);
  const icon = useRef<TabIconHandle>(null);
  const isFresh = useRef(true);
  const shownTheme = useRef(theme);

  const play = () => icon.current?.play(0, END_FRAME);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `play` only reads a ref, which never changes
  useEffect(() => {
    if (shownTheme.current !== theme) isFresh.current = true;
    shownTheme.current = theme;
    if (!isFocused) icon.current?.reset();
    else if (isFresh.current) play();
  }, [isFocused, theme]);

  return { icon, theme, play, markPressed: () => (isFresh.current = false) };
};

interface BottomTabProps {
  tab: MainTab;
  isFocused: boolean;
  titleSize: number;
  isTight: boolean;
  onTitleLayout: (event: LayoutChangeEvent) => void;
}

const BottomTab = observer(({ tab, isFocused, titleSize, isTight, onTitleLayout }: BottomTabProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const scroll = useInject(IScrollRefStoreTid);
  const { Content } = useTokenSubTheme();
  const { icon, theme, play, markPressed } = useIconAnimation(isFocused);

  const press = () => {
    markPressed();
    if (isFocused) scroll.scrollToTop(scroll.scrollRef);
    else play();
    navigate(tab.name, tab.rootScreen ? { screen: tab.rootScreen } : undefined);
  };

  return (
    <Touchable
      role="tab"
      aria-selected={isFocused}
      onPress={press}
      style={[styles.tab, isTight && styles.tight]}
    >
      <MainTabsLottieView ref={icon} src={MainBottomTabsIconsMap[tab.icon]} currentSubTheme={theme} />
      <View onLayout={onTitleLayout} style={styles.titleBox}>
        <TextComponent
          text={get(tab.title)}
          size="xxs10"
          weightType="normal"
          numberOfLines={1}
          ellipsizeMode="clip"
          adjustsFontSizeToFit
          color={isFocused ? Content.Primary : Content.Light}
          textStyle={[styles.title, { fontSize: titleSize }]}
        />
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // Let a tab with a long title take more room than the others, because browsers can't shrink the title.
  tab: { flex: 1, minWidth: 'auto', alignItems: 'center', paddingHorizontal: TITLE_SPACE },
  tight: { overflow: 'hidden' },
  // Automatic margins centre a short title, but let a long one begin at the left edge, so that only its end is cut off.
  titleBox: { marginTop: 3, marginHorizontal: 'auto' },
  title: { lineHeight: 14 },
});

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
