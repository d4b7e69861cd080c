import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { narrowTextLimit, Text } from '@/platform/text';
import { type getStyleMarket, limitTitleWidth } from './styles';

/** An outcome's title with at most this many characters always fits on its odds button. */
const MAX_SHORT_LENGTH = 6;
const WITH_END = /^(.+?)(?: (\S+))? ([^\s(]*\d\S*)$/;
/** Titles that end in brackets, such as "Over (2.5)", fit on the button if they have at most this many characters. */
const MAX_LENGTH_WITH_BRACKETS = 14;
const WITH_LINE = /^(.+?)(?: (\S+))? (\(\S*\d\S*\))$/;

/**
 * Splits a long title such as "Los Angeles +1", so that "+1" can stay visible when the rest is cut. Returns undefined
 * if the title is short or has no number at the end.
 */
const splitLongTitle = (title: string) =>
  (title.length > MAX_SHORT_LENGTH ? WITH_END.exec(title) : null)?.slice(1) ??
  (title.length > MAX_LENGTH_WITH_BRACKETS ? WITH_LINE.exec(title) : null)?.slice(1);

interface LongTitleProps {
  pieces: readonly (string | undefined)[];
  style: StyleProp<TextStyle>;
}

/** Shows a title on one or two lines. If "Los Angeles +1" is too long, "+1" stays complete and the rest is cut. */
const LongTitle = ({ pieces: [start, word, end], style }: LongTitleProps) => {
  const draw = (piece?: string, isWhole = false) => (
    <Text {...narrowTextLimit} numberOfLines={1} style={[style, longTitle.piece, isWhole && longTitle.whole]}>
      {piece}
    </Text>
  );
  return (
    <View style={longTitle.lines}>
      {draw(start)}
      <View style={longTitle.lastLine}>
        {word && draw(word)}
        {draw(end, true)}
      </View>
    </View>
  );
};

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

const longTitle = StyleSheet.create({
  // The negative margin makes room for a second line of text without making the button higher.
  lines: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: 3, marginVertical: -4 },
  lastLine: { flexDirection: 'row', gap: 3, maxWidth: '100%' },
  piece: { lineHeight: 14 },
  whole: { flexShrink: 0 },
});
