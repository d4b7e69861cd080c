import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';
import { defaultTiming } from '@/ui/theme/motion';

const { $Base } = GlobalColors;
const BAND_COLORS = [$Base[90], $Base[85], $Base[90]] as const;
const BAND_WIDTH = 200;
const START_OFFSET = -300;
const PAUSE_MS = 600;
const SWEEP_TIMING = { ...defaultTiming, duration: 800 };

/**
 * @kept Only the gallery of components (`src/previews/`) shows this loader: the app's logo with a light band that
 * repeatedly moves across the screen behind it.
 */
export const GradientLoader = () => {
  const { width, height } = useWindowDimensions();
  const offset = useSharedValue(START_OFFSET);

  useEffect(() => {
    offset.value = START_OFFSET;
    offset.value = withRepeat(withDelay(PAUSE_MS, withTiming(width, SWEEP_TIMING)), -1);
  }, [offset, width]);

  const ASBand = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    <View style={styles.container}>
      <Animated.View style={[styles.band, { height }, ASBand]}>
        <LinearGradient
          colors={BAND_COLORS}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      </Animated.View>
      <Icon name="Logo" size={160} color={$Base[80]} />
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  band: { position: 'absolute', left: 0, width: BAND_WIDTH },
  gradient: { flex: 1 },
});
