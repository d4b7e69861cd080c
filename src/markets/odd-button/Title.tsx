import { memo } from 'react';
import { narrowTextLimit, Text } from '@/platform/text';
import type { getStyleMarket } from './styles';

/** The average width of a title's letters. */
const LETTER_WIDTH = 6.5;

/**
 * Returns the width that a title needs at least. If the button has less room beside the odd, the odd moves below the
 * title. Otherwise, long words such as "Manchester" would be broken.
 */
const getLeastWidth = (title: string) =>
  LETTER_WIDTH * Math.max(...title.split(/\s/).map(({ length }) => length));

interface TitleProps {
  title: string;
  styles: ReturnType<typeof getStyleMarket>;
  isDisabled: boolean;
  /** True if the odd is beside the title, unless the title is too long. False if the odd is always below. */
  isInRow: boolean;
}

/** The outcome's name. Memoized, so that a changed odd doesn't draw the title again. */
export const Title = memo(({ title, styles, isDisabled, isInRow }: TitleProps) => {
  const style = [styles.title, isDisabled && styles.disabledTitle];
  if (!isInRow) {
    return (
      <Text numberOfLines={1} style={style}>
        {title}
      </Text>
    );
  }
  // Never cut the title, because the titles of two bets may differ only in the middle or at the end.
  return (
    <Text {...narrowTextLimit} style={[style, styles.titleInRow, { flexBasis: getLeastWidth(title) }]}>
      {title}
    </Text>
  );
});
