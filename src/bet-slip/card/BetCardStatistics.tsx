import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { BasicStatistics } from '@/api/models/events';
import {
  getEventStatisticScoreByPeriod,
  getEventStatisticScoreCurrent,
} from '@/sports-data/statistics/scores';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

interface BetCardStatisticsProps {
  basicStatistics: BasicStatistics;
  /** True if the bet was placed while the match was live. */
  isOutcomeOfLive?: boolean;
}

/** Shows the current score and the score of each period. */
export const BetCardStatistics = observer(({ basicStatistics, isOutcomeOfLive }: BetCardStatisticsProps) => {
  const tokens = useTokenSubTheme();
  const styles = getStyleBetCardStatistics(tokens);
  const text = { size: 's12', weightType: 'normal', color: tokens.Content.SecondaryNew } as const;
  const score = getEventStatisticScoreCurrent(basicStatistics.currentScore);
  const periods = getEventStatisticScoreByPeriod(basicStatistics.scoresByPeriod).join(', ');
  return (
    <View style={styles.row}>
      {!!score && (
        <View style={styles.score}>
          {isOutcomeOfLive && <View style={styles.live} />}
          <TextComponent {...text} text={score} style={styles.figures} />
        </View>
      )}
      {!!periods && <TextComponent {...text} text={periods} numberOfLines={1} style={styles.periods} />}
    </View>
  );
});

const getStyleBetCardStatistics = makeStyleSheetFromTheme(({ Surface }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Surface.ShadowPrimary,
  },
  live: {
    width: 3,
    height: 3,
    marginHorizontal: 1.5,
    borderRadius: 1.5,
    backgroundColor: GlobalColors.Red[50],
  },
  figures: { marginLeft: 2 },
  periods: { flexShrink: 1 },
}));
