import { observer } from 'mobx-react-lite';
import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/operating-system';
import { TransitionView, type TransitionViewProps } from '@/platform/transition';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface Corners {
  borderRadius: number;
}

const corners: Record<number, ViewStyle> = {};

/** Returns one shared style for each radius, because browsers are slower with a separate style for each button. */
const getCorners = (borderRadius: number) => {
  corners[borderRadius] ??= StyleSheet.create({ style: { borderRadius } }).style;
  return corners[borderRadius];
};

/** A thin light border that makes a button look raised. The button's translucent background is drawn above it. */
const Edge = observer(({ borderRadius }: Corners) => (
  <View style={[getStyleEdge(useTokenSubTheme()).edge, getCorners(borderRadius)]} />
));

/** Adds a thin edge behind its child, so that the child looks raised. */
export const BorderGradientVolume = ({ borderRadius, children }: PropsWithChildren<Corners>) => (
  <View>
    <Edge borderRadius={borderRadius} />
    {children}
  </View>
);

interface ButtonBackgroundProps extends Corners, TransitionViewProps {
  isRaised?: boolean;
}

/**
 * The background of a button, by default with a thin edge that makes the button look raised. Doesn't affect the
 * button's layout.
 */
export const ButtonBackground = memo(
  ({ borderRadius, style, isRaised = true, ...pace }: ButtonBackgroundProps) => (
    <>
      {isRaised && <Edge borderRadius={borderRadius} />}
      <TransitionView
        style={[styles.ground, isAndroid && styles.findable, getCorners(borderRadius), style]}
        {...pace}
      />
    </>
  ),
);

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // TalkBack can't find a button by touch where its top layer has `pointerEvents: 'none'`.
  findable: { pointerEvents: 'box-none' },
});

// The border is lighter at the top. Its two colours are so similar that the edge looks like a gradient.
const getStyleEdge = makeStyleSheetFromTheme(({ Volume }) => ({
  edge: {
    ...styles.ground,
    borderWidth: 1,
    borderColor: Volume.To,
    borderTopColor: Volume.From,
  },
}));
