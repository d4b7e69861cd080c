import { memo } from 'react';
import { narrowTextLimit, Text } from '@/platform/text';
import { LongTitle, splitLongTitle } from './LongTitle';
import { type getStyleMarket, leaveRoomFor } from './styles';

interface TitleProps {
  title: string;
  styles: ReturnType<typeof getStyleMarket>;
  isDisabled: boolean;
  /** Of the odd beside it; nothing where that stands below. */
  oddLength?: number;
}

/** What the outcome is called. It stands still while the odd moves, and while a list scrolls to rows with the same. */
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
    <Text {...narrowTextLimit} numberOfLines={2} style={[style, styles.titleInRow, leaveRoomFor(oddLength)]}>
      {title}
    </Text>
  );
});
