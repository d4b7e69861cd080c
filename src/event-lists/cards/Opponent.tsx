import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/platform/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface OpponentProps {
  competitorName: string;
  score?: string;
  /** True if this competitor is serving, for example in tennis. A mark beside the name shows this. */
  isServer?: boolean;
}

export const Opponent = observer(({ competitorName, score, isServer = false }: OpponentProps) => {
  const styles = getStyleOpponent(useTokenSubTheme());
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={styles.name}>
        {competitorName}
      </Text>
      {isServer && <View style={styles.server} />}
      {!!score && (
        <View style={styles.scoreBox}>
          <Text style={styles.score}>{score}</Text>
        </View>
      )}
    </View>
  );
});

const getStyleOpponent = makeStyleSheetFromTheme(({ Content, Surface }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 20 },
  name: {
    flex: 1,
    fontSize: fonts.size.m,
    lineHeight: 20,
    fontWeight: fonts.weight.normal,
    color: Content.Primary,
  },
  server: { width: 4, height: 4, borderRadius: 2, backgroundColor: Content.Primary },
  scoreBox: {
    alignItems: 'center',
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Surface.ShadowPrimary,
  },
  score: {
    fontSize: fonts.size.s,
    lineHeight: 16,
    fontWeight: fonts.weight.normal,
    color: Content.Primary,
  },
}));
