import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useTextScale } from '@/platform/text';

/** Character widths in bold type, relative to the font size: digits and letters, and separators. */
const WIDE = 0.65;
const NARROW = 0.3;

/**
 * Returns a font size at which an amount fits its field completely. Text fields can't shrink their text by themselves.
 */
export const useFittingSize = (sum: string, greatestSize: number) => {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const gaps = sum.match(/[\s.,]/g)?.length ?? 0;
  const width = (sum.length - gaps) * WIDE + gaps * NARROW;
  return {
    fontSize: Math.min(greatestSize, room / (width * useTextScale())),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
};
