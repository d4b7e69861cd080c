import { useAnimatedStyle } from 'react-native-reanimated';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { fold } from '../collapse/fold';
import { useTransitionContext } from '../collapse/transition';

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
