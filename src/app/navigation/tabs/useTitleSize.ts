import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { TAB_ICON_SIZE } from '@/ui/tab-icon';

const SIZE = 10;
/** In an enlarged page it is seen larger. */
const SMALLEST_SIZE = 4;

/** Left and right of each title. */
export const TITLE_SPACE = 2;

/**
 * A browser can't shrink a text to its place. So the titles are measured, and get the size in which all of them fit
 * side by side: with six tabs, Kazakh needs a smaller one on many phones. Where even the smallest is too large, tabs are
 * tight: they cut their titles, which would push the last tab out of reach.
 */
export const useTitleSize = (count: number) => {
  const { currentLocale } = useInject(ILocalizationServiceTid);
  const [{ size: titleSize, isTight }, setFitted] = useState({ size: SIZE, isTight: false, place: '' });
  const barWidth = useRef(0);
  // In parts of the text's size.
  const titleWidths = useRef(new Map<string, number>());

  const adapt = () => {
    const widths = [...titleWidths.current.values()];
    if (!barWidth.current || widths.length < count) return;
    const fits = (size: number) =>
      widths.reduce((sum, width) => sum + Math.max(TAB_ICON_SIZE, width * size) + 2 * TITLE_SPACE, 0) <=
      barWidth.current;
    let size = SIZE;
    while (size > SMALLEST_SIZE && !fits(size)) size -= 1;
    const isTight = !fits(size);
    const place = `${currentLocale} ${barWidth.current}`;
    // Never up again in the same place: measures are rounded, and could lead back and forth.
    setFitted((last) =>
      (last.size === size && last.isTight === isTight) || (last.place === place && last.size < size)
        ? last
        : { size, isTight, place },
    );
  };

  return {
    titleSize,
    isTight,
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
