import { createContext, useContext, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { defaultTiming } from '@/ui/theme/motion';

/** The scroll distance over which the header collapses. */
export const EVENT_STATISTIC_INTERPOLATES = 160;
/**
 * The scroll distance over which the divider below the row of market groups appears: `live` for live matches, `line`
 * for upcoming ones.
 */
export const EVENT_BANNERS_INTERPOLATES_INPUT = { line: 75, live: 65 };

/** The layouts of the statistics banner: `table` is for sports that are played in sets. */
type StatisticsLayout = 'default' | 'table';

/**
 * The height of the expanded statistics banner, without parts of variable height, such as the text "Extra time is
 * possible". The app measures these parts and adds their height.
 */
export const EXPANDED_HEIGHT = { default: 130, table: 90 } satisfies Record<StatisticsLayout, number>;
const SHORTEN_HEIGHT = { default: 120, table: 52 } satisfies Record<StatisticsLayout, number>;
/** The statistics banner collapses more slowly than the list of markets scrolls, by this factor. */
const DECELERATION_FACTOR = { default: 1.5, table: 2 } satisfies Record<StatisticsLayout, number>;
export const DEFAULT_STATISTIC_BOTTOM_SPACING = 24;

/** The height of the row with the competitors' names when the header is collapsed. */
export const EventStatisticsCompetitorNameDefaultHeight = 17;
export const MATCH_PHASE_HEIGHT = 14;
export const MATCH_PHASE_MARGIN_BOTTOM = 8;

/**
 * Returns a size between `open` and `folded`, depending on how far the list of markets has scrolled. After `distance`,
 * the size stays at `folded`.
 */
export const fold = (offset: number, distance: number, open: number, folded: number) => {
  'worklet';
  return open + (folded - open) * Math.min(Math.max(offset / distance, 0), 1);
};

/** Returns the current height of the statistics banner, which shrinks while the user scrolls the list of markets. */
export const foldLayout = (offset: number, openHeight: number, layout: StatisticsLayout) => {
  'worklet';
  const foldedHeight = SHORTEN_HEIGHT[layout];
  const distance =
    (openHeight - foldedHeight + DEFAULT_STATISTIC_BOTTOM_SPACING) * DECELERATION_FACTOR[layout];
  return fold(offset, distance, openHeight, foldedHeight);
};

interface Transition {
  /** How far the list of markets has scrolled, in points. Never negative. */
  transition: SharedValue<number>;
}

export const TransitionContext = createContext<Transition | undefined>(undefined);

/**
 * Returns the scroll position of an event's page. The parts of the header that collapse read it in animated styles, so
 * that scrolling doesn't re-render them.
 */
export const useTransitionContext = (): Transition => {
  const transition = useContext(TransitionContext);
  if (!transition) throw new Error('Only the page of an event has a transition');
  return transition;
};

/**
 * Measures the height of a component for animated styles, without a re-render. The height is undefined until the first
 * measurement. Don't measure a component that collapses, because each step of the animation would cause a measurement.
 */
export const useMeasuredHeight = () => {
  const height = useSharedValue<number | undefined>(undefined);
  const isMeasured = useRef(false);
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    height.value = isMeasured.current ? withTiming(layout.height, defaultTiming) : layout.height;
    isMeasured.current = true;
  };
  return { height, onLayout };
};

const NAMES = [
  'opacity',
  'width',
  'height',
  'borderRadius',
  'marginTop',
  'marginBottom',
  'paddingTop',
] as const;

type Range = readonly [open: number, folded: number];

export type FoldingSizes = { readonly [Name in (typeof NAMES)[number] | 'scale' | 'translateY']?: Range };

/**
 * Returns a style for a part of the collapsing header. While the list of markets scrolls, each size changes from its
 * first to its second value. For images and texts, use `scale` instead of a width and height, because it is faster to
 * animate.
 */
export const useFoldingStyle = (sizes: FoldingSizes) => {
  const { transition } = useTransitionContext();
  return useAnimatedStyle(() => {
    const sizeOf = ([open, folded]: Range) =>
      fold(transition.value, EVENT_STATISTIC_INTERPOLATES, open, folded);
    const style: { [Name in (typeof NAMES)[number]]?: number } = {};
    for (const name of NAMES) {
      const range = sizes[name];
      if (range) style[name] = sizeOf(range);
    }
    const { scale, translateY } = sizes;
    if (!scale && !translateY) return style;
    return {
      ...style,
      transform: [{ translateY: translateY ? sizeOf(translateY) : 0 }, { scale: scale ? sizeOf(scale) : 1 }],
    };
  });
};
