import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface PaginationContainerProps {
  count: number;
  current: number;
  /** How much of the current bar is full, from 0 to 1. */
  progress: SharedValue<number>;
}

/** A bar for each story. */
export const PaginationContainer = observer(({ count, current, progress }: PaginationContainerProps) => {
  const styles = getPaginationStyle(useTokenSubTheme());
  const fill = useAnimatedStyle(() => ({ width: `${progress.value * 100}%` }));
  return (
    <View style={styles.container}>
      {Array.from({ length: count }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a story is its place
        <View key={place} style={[styles.item, place < current && styles.watchedItem]}>
          {place === current && <Animated.View style={[styles.fill, styles.watchedItem, fill]} />}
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
