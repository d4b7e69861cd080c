import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { getMinFontSize } from '@/platform/min-font-size';
import { TAB_ICON_SIZE } from '@/ui/tab-icon';

const SIZE = 10;
/**
 * The smallest font size of a tab's title. Titles only become this small if the user enlarges the whole page in a
 * browser, and then they are still readable.
 */
const SMALLEST_SIZE = 4;

/** The space to the left and right of a tab's title, in points. */
export const TITLE_SPACE = 2;

/**
 * Returns a font size with which the titles of all tabs fit side by side. If even the smallest size is too large,
 * `isTight` is true and the tabs cut off their titles, so that the last tab stays visible.
 */
export const useTitleSize = (count: number) => {
  const { currentLocale } = useInject(ILocalizationServiceTid);
  const [{ size: titleSize, isTight }, setFitted] = useState({ size: SIZE, isTight: false, layoutKey: '' });
  const [minFontSize] = useState(getMinFontSize);
  const barWidth = useRef(0);
  // The width of each title, divided by its font size.
  const titleWidths = useRef(new Map<string, number>());

  const adapt = () => {
    const widths = [...titleWidths.current.values()];
    if (!barWidth.current || widths.length < count) return;
    const fits = (size: number) =>
      widths.reduce(
        (sum, width) => sum + Math.max(TAB_ICON_SIZE, width * Math.max(size, minFontSize)) + 2 * TITLE_SPACE,
        0,
      ) <= barWidth.current;
    let size = SIZE;
    while (size > SMALLEST_SIZE && !fits(size)) size -= 1;
    const isTight = !fits(size);
    const layoutKey = `${currentLocale} ${barWidth.current}`;
    // Only enlarge the titles after the language or the width of the tab bar has changed. Otherwise, rounding errors
    // could make them switch between two sizes again and again.
    setFitted((last) =>
      (last.size === size && last.isTight === isTight) || (last.layoutKey === layoutKey && last.size < size)
        ? last
        : { size, isTight, layoutKey },
    );
  };

  return {
    titleSize,
    isTight,
    measureTitle: (tab: string, { nativeEvent }: LayoutChangeEvent) => {
      titleWidths.current.set(tab, nativeEvent.layout.width / Math.max(titleSize, minFontSize));
      adapt();
    },
    measureBar: ({ nativeEvent }: LayoutChangeEvent) => {
      barWidth.current = nativeEvent.layout.width;
      adapt();
    },
  };
};
