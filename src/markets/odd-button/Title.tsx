import { memo } from 'react';
import { narrowTextLimit, Text } from '@/platform/text';
import { LongTitle, splitLongTitle } from './LongTitle';
import { type getStyleMarket, limitTitleWidth } from './styles';

interface TitleProps {
  title: string;
  styles: ReturnType<typeof getStyleMarket>;
  isDisabled: boolean;
  /** Number of characters of the odd beside the title. Absent if the odd is below the title. */
  oddLength?: number;
}

/** The outcome's name. Memoized, so that a changed odd doesn't draw the title again. */
export const Title = memo(({ title, styles, isDisabled, oddLength }: TitleProps) => {
  const style = [styles.title, isDisabled && styles.disabledTitle];
  if (!oddLength) {
    return (
      <Text numberOfLines={1} style={style}>
        {title}
      </Text>
    );
  }
  const pieces = splitLongTitle(title);
  if (pieces) return <LongTitle pieces={pieces} style={style} />;
  return (
    <Text
      {...narrowTextLimit}
      numberOfLines={2}
      style={[style, styles.titleInRow, limitTitleWidth(oddLength)]}
    >
      {title}
    </Text>
  );
});
