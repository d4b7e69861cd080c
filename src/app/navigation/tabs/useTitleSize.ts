import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';

const SIZE = 10;
/** In an enlarged page it is seen larger. A title that doesn't fit would push the last tab out of reach. */
const SMALLEST_SIZE = 4;

/** Left and right of each title. */
export const TITLE_SPACE = 2;

/**
 * A browser can't shrink a text to its place. So the titles are measured, and get the size in which all of them fit
 * side by side: with six tabs, Kazakh needs a smaller one on many phones.
 */
export const useTitleSize = (count: number) => {
  const { currentLocale } = useInject(ILocalizationServiceTid);
  const [{ size: titleSize }, setFitted] = useState({ size: SIZE, place: '' });
  const barWidth = useRef(0);
  // In parts of the text's size.
  const titleWidths = useRef(new Map<string, number>());

  const adapt = () => {
    const widths = [...titleWidths.current.values()];
    if (!barWidth.current || widths.length < count) return;
    const total = widths.reduce((sum, width) => sum + width, 0);
    const fitting = Math.floor((barWidth.current - count * 2 * TITLE_SPACE) / total);
    const size = Math.min(SIZE, Math.max(SMALLEST_SIZE, fitting));
    const place = `${currentLocale} ${barWidth.current}`;
    // Never up again in the same place: measures are rounded, and could lead back and forth.
    setFitted((last) =>
      last.size === size || (last.place === place && last.size < size) ? last : { size, place },
    );
  };

  return {
    titleSize,
    measureTitle: (tab: string, { nativeEvent }: LayoutChangeEvent) => {
      titleWidths.current.set(tab, nativeEvent.layout.width / titleSize);
      adapt();
    },
    measureBar: ({ nativeEvent }: LayoutChangeEvent) => {
      barWidth.current = nativeEvent.layout.width;
      adapt();
    },
  };
};
