import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { type AnimationHandle, type AnimationSource, LottiePlayer } from '@/platform/lottie';
import type { SettledTheme } from '@/ui/theme';

export const TAB_ICON_SIZE = 24;

export type TabIconHandle = AnimationHandle;

interface MainTabsLottieViewProps {
  ref?: Ref<TabIconHandle>;
  /** One animation for each theme. Frame 0 shows the inactive tab, frame 20 the active one. */
  src: Record<SettledTheme, AnimationSource>;
  currentSubTheme: SettledTheme;
}

export const MainTabsLottieView = ({ ref, src, currentSubTheme }: MainTabsLottieViewProps) => (
  <LottiePlayer key={currentSubTheme} ref={ref} source={src[currentSubTheme]} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { width: TAB_ICON_SIZE, height: TAB_ICON_SIZE } });
