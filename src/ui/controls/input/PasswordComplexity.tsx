import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { Text } from '@/platform/text';
import { colors, fonts, useTokenSubTheme } from '@/ui/theme';

export const EPasswordComplexity = namesOf('Low', 'Medium', 'High');
export type EPasswordComplexity = keyof typeof EPasswordComplexity;

const ColorMap: Record<EPasswordComplexity, string> = {
  Low: colors.red[50],
  Medium: '#F2CE0D',
  High: colors.green[50],
};

const LinePercentageWidthMap = { Low: '21%', Medium: '50%', High: '100%' } as const;

/** A bar that shows how strong a password is. */
export const PasswordComplexity = observer(({ complexity }: { complexity: EPasswordComplexity }) => {
  const backgroundColor = useTokenSubTheme().Surface.ShadowSecondary;
  const color = ColorMap[complexity];
  return (
    <View style={styles.row}>
      <View style={[styles.line, styles.track, { backgroundColor }]}>
        <View style={[styles.line, { width: LinePercentageWidthMap[complexity], backgroundColor: color }]} />
      </View>
      <Text style={[styles.word, { color }]}>{complexity}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 16, marginTop: 6 },
  line: { height: 4, borderRadius: 3 },
  track: { flex: 1 },
  word: {
    width: 96,
    textAlign: 'right',
    fontSize: fonts.size.s,
    lineHeight: 12,
    fontWeight: fonts.weight.semiBold,
  },
});
