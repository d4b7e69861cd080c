import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { readTogether } from '@/platform/read-together';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import {
  type FoldingSizes,
  MATCH_PHASE_HEIGHT,
  MATCH_PHASE_MARGIN_BOTTOM,
  useFoldingStyle,
} from '../../pieces/collapse';

const titles: FoldingSizes = {
  height: [MATCH_PHASE_HEIGHT, 0],
  marginBottom: [MATCH_PHASE_MARGIN_BOTTOM, 0],
  opacity: [1, 0],
};

const getColumnsWidth = (count: number): FoldingSizes => ({ width: [28 * count, 24 * count] });

/** The numbers of the sets, above the columns with their scores. The latest set is on the left. */
export const MatchPhaseTitles = observer(({ length }: { length: number }) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleScoreByPeriods(tokens);
  const width = useFoldingStyle(getColumnsWidth(length));
  return (
    <Animated.View style={[styles.titles, useFoldingStyle(titles), width]}>
      {Array.from({ length }, (_, index) => (
        <TextComponent
          // biome-ignore lint/suspicious/noArrayIndexKey: periods have no other key
          key={index}
          text={index + 1}
          size="xxs10"
          weightType="normal"
          color={tokens.Content.TransparentPrimary}
          textStyle={styles.title}
          style={styles.column}
        />
      ))}
    </Animated.View>
  );
});

interface ScoreByPeriodsProps {
  home: readonly number[];
  away: readonly (number | undefined)[];
}

export const ScoreByPeriods = observer(({ home, away }: ScoreByPeriodsProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleScoreByPeriods(tokens);
  return (
    <Animated.View style={[styles.grid, useFoldingStyle(getColumnsWidth(home.length))]}>
      {home.map((score, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: periods have no other key
          key={index}
          {...readTogether}
          style={[styles.column, index === home.length - 1 ? styles.latest : styles.earlier]}
        >
          {[score, away[index]].map((points, side) => (
            <TextComponent
              key={side === 0 ? 'home' : 'away'}
              text={points}
              size="m14"
              height="m"
              weightType="bold"
              color={tokens.Content.PermanentWhite}
              textStyle={styles.score}
              style={[styles.cell, side === 0 && styles.homeCell]}
            />
          ))}
        </View>
      ))}
    </Animated.View>
  );
});

const getStyleScoreByPeriods = makeStyleSheetFromTheme(({ Surface, Divider }) => ({
  titles: { flexDirection: 'row-reverse', alignSelf: 'flex-end' },
  title: { lineHeight: MATCH_PHASE_HEIGHT },
  column: { flex: 1 },
  grid: {
    flexDirection: 'row-reverse',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Divider.TransparentPrimary,
  },
  latest: { backgroundColor: Surface.TransparentPrimary },
  earlier: { borderLeftWidth: 1, borderColor: Divider.TransparentPrimary },
  cell: { flex: 1, justifyContent: 'center' },
  homeCell: { borderBottomWidth: 1, borderColor: Divider.TransparentPrimary },
  score: { fontVariant: ['tabular-nums'] },
}));
