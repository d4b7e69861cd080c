import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/platform/text';
import { getCompetitorsNames } from '@/sports-data/vocabulary/competitors';
import type { EventSides } from '@/sports-data/vocabulary/outcome-types';

/** So much of a label stands on its two lines, on a narrow phone. */
const LONGEST = 32;

/** A side's long name, and what tells the label from the next one. Nothing for labels of other kinds. */
const splitLabel = (label: string, { homeCompetitors, awayCompetitors }: EventSides) => {
  if (label.length <= LONGEST) return undefined;
  const names = [homeCompetitors, awayCompetitors].map(getCompetitorsNames);
  const name = names.find((side) => side.length > LONGEST / 2 && label.startsWith(`${side} `));
  return name ? [name, label.slice(name.length + 1)] : undefined;
};

interface LabelProps {
  children: string;
  competitors: EventSides;
  style: StyleProp<TextStyle>;
}

/** Names a row of odds on two lines at most. A side's long name would leave no room for the rest: each gets one of them. */
export const Label = ({ children, competitors, style }: LabelProps) => (
  <View style={styles.label}>
    {(splitLabel(children, competitors) ?? [children]).map((line, _, { length }) => (
      <Text key={line} numberOfLines={2 / length} style={style}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  label: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' },
});
