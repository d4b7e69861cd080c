import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { narrowTextLimit, Text } from '@/platform/text';

/** No shorter title is cut. */
const SHORT = 6;
const WITH_END = /^(.+?)(?: (\S+))? ([^\s(]*\d\S*)$/;
/** A short one with its line in brackets has room enough. */
const LONG = 14;
const WITH_LINE = /^(.+?)(?: (\S+))? (\(\S*\d\S*\))$/;

/** "Los Angeles +1" in pieces, the last of which tells it from "Los Angeles +2". Nothing for titles of other kinds. */
export const splitLongTitle = (title: string) =>
  (title.length > SHORT ? WITH_END.exec(title) : null)?.slice(1) ??
  (title.length > LONG ? WITH_LINE.exec(title) : null)?.slice(1);

interface LongTitleProps {
  pieces: readonly (string | undefined)[];
  style: StyleProp<TextStyle>;
}

/** Takes one line, or two if it must. Where these are too narrow, the name is cut short and its end stays whole. */
export const LongTitle = ({ pieces: [start, word, end], style }: LongTitleProps) => {
  const draw = (piece?: string, isWhole = false) => (
    <Text {...narrowTextLimit} numberOfLines={1} style={[style, styles.piece, isWhole && styles.whole]}>
      {piece}
    </Text>
  );
  return (
    <View style={styles.lines}>
      {draw(start)}
      <View style={styles.lastLine}>
        {word && draw(word)}
        {draw(end, true)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // The button stays as high with two lines.
  lines: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: 3, marginVertical: -4 },
  lastLine: { flexDirection: 'row', gap: 3, maxWidth: '100%' },
  piece: { lineHeight: 14 },
  whole: { flexShrink: 0 },
});
