import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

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
export const PaginationContainer = observer(({ count, current, progress }: PaginationContainerProps) => {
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
