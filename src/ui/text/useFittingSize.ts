import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useTextScale } from '@/platform/text';

/** Shares of a bold font's size: a figure or letter, and what stands between figures. */
const WIDE = 0.65;
const NARROW = 0.3;

/** The size at which a sum is seen whole in its field, whose text no platform shrinks by itself. */
export const useFittingSize = (sum: string, greatestSize: number) => {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const gaps = sum.match(/[\s.,]/g)?.length ?? 0;
  const width = (sum.length - gaps) * WIDE + gaps * NARROW;
  return {
    fontSize: Math.min(greatestSize, room / (width * useTextScale())),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
};
