import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { IScrollRefStoreTid } from '@/core/services/scroll-ref-store';
import { MainBottomTabsIconsMap } from '@/icons/animations';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { MainTabsLottieView, type TabIconHandle } from '@/ui/tab-icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { Touchable } from '@/ui/touchable';
import type { MainTab } from './main-tabs';
import { TITLE_SPACE } from './useTitleSize';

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

export const BottomTab = observer(({ tab, isFocused, titleSize, isTight, onTitleLayout }: BottomTabProps) => {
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
