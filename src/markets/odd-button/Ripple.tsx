import { useState } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { defaultTransition } from '@/ui/theme/motion';
import { RADIUS, RIPPLE_DURATION_MS } from './styles';

/** A circle that fills the button while the user holds it to place a quick bet. */
export const Ripple = ({ isGrown, color }: { isGrown: boolean; color: ColorValue }) => {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const side = Math.max(width, height);
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Animated.View
        style={{
          width: side,
          height: side,
          borderRadius: side / 2,
          backgroundColor: color,
          opacity: isGrown ? 1 : 0,
          transform: [{ scale: isGrown && side ? Math.hypot(width, height) / side : 0 }],
          transitionProperty: ['opacity', 'transform'],
          ...defaultTransition,
          transitionDuration: RIPPLE_DURATION_MS,
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
