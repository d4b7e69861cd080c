import { observer } from 'mobx-react-lite';
import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TransitionView, type TransitionViewProps } from '@/platform/transition';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface Corners {
  borderRadius: number;
}

const corners: Record<number, ViewStyle> = {};

/** Made once for each radius: browsers are slower with a style of its own for each button. */
const getCorners = (borderRadius: number) => {
  corners[borderRadius] ??= StyleSheet.create({ style: { borderRadius } }).style;
  return corners[borderRadius];
};

/** Lit from above, it shows through whatever translucent colour lies on it. */
const Edge = observer(({ borderRadius }: Corners) => (
  <View style={[getStyleEdge(useTokenSubTheme()).edge, getCorners(borderRadius)]} />
));

/** Puts a thin edge under its child that makes it look raised. */
export const BorderGradientVolume = ({ borderRadius, children }: PropsWithChildren<Corners>) => (
  <View>
    <Edge borderRadius={borderRadius} />
    {children}
  </View>
);

interface GroundProps extends Corners, TransitionViewProps {
  isRaised?: boolean;
}

/** The colour of a button with that edge. It fills the button and takes no place in it. */
export const Ground = memo(({ borderRadius, style, isRaised = true, ...pace }: GroundProps) => (
  <>
    {isRaised && <Edge borderRadius={borderRadius} />}
    <TransitionView style={[styles.ground, getCorners(borderRadius), style]} {...pace} />
  </>
));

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
