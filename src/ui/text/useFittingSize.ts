import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useTextScale } from '@/platform/text';

/**
 * The width of a bold digit or letter in a wide font such as DejaVu Sans, as a share of the font size.
 * `SEPARATOR_WIDTH` is the width of a space, point or comma.
 */
const DIGIT_WIDTH = 0.7;
const SEPARATOR_WIDTH = 0.35;

/**
 * Returns a font size at which an amount fits its field completely. Text fields can't shrink their text by themselves.
 */
export const useFittingSize = (sum: string, greatestSize: number) => {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const gaps = sum.match(/[\s.,]/g)?.length ?? 0;
  const width = (sum.length - gaps) * DIGIT_WIDTH + gaps * SEPARATOR_WIDTH;
  return {
    fontSize: Math.min(greatestSize, room / (width * useTextScale())),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
};
