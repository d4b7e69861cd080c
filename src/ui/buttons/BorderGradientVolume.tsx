import { observer } from 'mobx-react-lite';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface Corners {
  borderRadius: number;
}

/** Lit from above, it shows through whatever translucent colour lies on it. */
const Edge = observer(({ borderRadius }: Corners) => (
  <View style={[getStyleEdge(useTokenSubTheme()).edge, { borderRadius }]} />
));

/** Puts a thin edge under its child that makes it look raised. */
export const BorderGradientVolume = ({ borderRadius, children }: PropsWithChildren<Corners>) => (
  <View>
    <Edge borderRadius={borderRadius} />
    {children}
  </View>
);

interface GroundProps extends Corners {
  style: ComponentProps<typeof Animated.View>['style'];
  isRaised?: boolean;
}

/** The colour of a button with that edge. It fills the button and takes no place in it. */
export const Ground = ({ borderRadius, style, isRaised = true }: GroundProps) => (
  <>
    {isRaised && <Edge borderRadius={borderRadius} />}
    <Animated.View style={[styles.ground, { borderRadius }, style]} />
  </>
);

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

// The two colours are so near each other that sides of the lower one pass for a gradient, without a mask.
const getStyleEdge = makeStyleSheetFromTheme(({ Volume }) => ({
  edge: {
    ...styles.ground,
    borderWidth: 1,
    borderColor: Volume.To,
    borderTopColor: Volume.From,
  },
}));
