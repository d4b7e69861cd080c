import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Button } from '@/ui/buttons';
import { Picture } from '@/ui/picture';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { StoryGroup } from './stories-data';
import { useStoryRun } from './useStoryRun';

interface PaginationContainerProps {
  count: number;
  current: number;
  /** The progress of the current story, from 0 to 1. */
  progress: SharedValue<number>;
}

/**
 * The bars at the top of the screen, one for each story of the current group. They show how much of the stories the
 * user has watched.
 */
const PaginationContainer = observer(({ count, current, progress }: PaginationContainerProps) => {
  const styles = getPaginationStyle(useTokenSubTheme());
  const fill = useAnimatedStyle(() => ({ width: `${progress.value * 100}%` }));
  return (
    <View style={styles.container}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change places
        <View key={index} style={[styles.item, index < current && styles.watchedItem]}>
          {index === current && <Animated.View style={[styles.fill, styles.watchedItem, fill]} />}
        </View>
      ))}
    </View>
  );
});

interface StoriesPlayerItemProps {
  group: StoryGroup;
  isActive: boolean;
  next: () => void;
  prev: () => boolean;
}

export const StoriesPlayerItem = observer(({ group, isActive, next, prev }: StoriesPlayerItemProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { insets } = useInject(ILayoutServiceTid);
  const leave = useInject(INavigationServiceTid).goBack;
  const { id, stories } = group;
  const { current, progress, goForward, goBack } = useStoryRun({
    count: stories.length,
    isActive,
    next,
    prev,
  });
  return (
    <View style={styles.layer}>
      <Picture source={stories[current]} resizeMode="cover" style={styles.picture} />
      <View style={styles.zones}>
        <Touchable aria-label={get('back')} role="button" onPress={goBack} style={styles.zone} />
        <Touchable aria-label={get('next')} role="button" onPress={goForward} style={styles.zone} />
      </View>
      <View style={[styles.top, { top: insets.top + 8 }]}>
        <PaginationContainer count={stories.length} current={current} progress={progress} />
        <Text style={styles.id}>{id}</Text>
      </View>
      <Button
        text="Принять участие"
        onPress={leave}
        style={[styles.button, { bottom: insets.bottom + 16 }]}
      />
    </View>
  );
});

const getPaginationStyle = makeStyleSheetFromTheme(({ Surface }) => ({
  container: { flexDirection: 'row', gap: 4, paddingHorizontal: 8 },
  item: {
    flex: 1,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Surface.TransparentPrimary,
  },
  fill: { height: '100%' },
  watchedItem: { backgroundColor: Surface.PermanentWhite },
}));

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: GlobalColors.$Base[90] },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  zone: { flex: 1 },
  top: { position: 'absolute', left: 0, right: 0, gap: 8, pointerEvents: 'none' },
  id: { alignSelf: 'flex-end', marginRight: 16, fontSize: 14, color: '#FFFFFF' },
  button: { position: 'absolute', left: 16, right: 16 },
});
