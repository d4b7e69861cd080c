import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { isIOS } from '@/platform/operating-system';
import { Text } from '@/platform/text';
import { getCompetitorsNames } from '@/sports-data/vocabulary/competitors';
import type { EventSides } from '@/sports-data/vocabulary/outcome-types';

/** A label names a row of odds. This many characters usually fit on its two lines. */
const MAX_LABEL_LENGTH = 32;

/**
 * If the window is narrower than this, labels may have more than two lines. Otherwise, they would be cut, and two
 * labels that differ only at the end would look the same.
 */
const NARROW_WINDOW = 360;

/**
 * Splits a long label such as "Northern Harbour United total corners" after the competitor's name, which then gets a
 * line of its own. Returns undefined if the label isn't split.
 */
const splitLabel = (label: string, { homeCompetitors, awayCompetitors }: EventSides) => {
  if (label.length <= MAX_LABEL_LENGTH) return undefined;
  const names = [homeCompetitors, awayCompetitors].map(getCompetitorsNames);
  const name = names.find((side) => side.length > MAX_LABEL_LENGTH / 2 && label.startsWith(`${side} `));
  return name ? [name, label.slice(name.length + 1)] : undefined;
};

interface LabelProps {
  children: string;
  competitors: EventSides;
  style: StyleProp<TextStyle>;
}

/**
 * Names a row of odds. A competitor's long name gets a line of its own, so that the text after it stays visible.
 *
 * On iPhones, screen readers read the whole label as one item. Otherwise, they would read the odds first, because the
 * buttons are higher than the text.
 */
export const Label = ({ children, competitors, style }: LabelProps) => {
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;
  const [first, rest] = splitLabel(children, competitors) ?? [children];
  const lines = isNarrow ? undefined : rest ? 1 : 2;
  return (
    <View accessible={isIOS} accessibilityRespondsToUserInteraction={false} style={styles.label}>
      <Text numberOfLines={rest ? 1 : lines} style={style}>
        {first}
      </Text>
      {!!rest && (
        <Text numberOfLines={lines} style={style}>
          {rest}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  label: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' },
});
