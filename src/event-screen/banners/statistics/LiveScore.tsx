import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { selectMatchPhase } from '@/sports-data/reference/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { useEventScores } from '@/sports-data/statistics/match-statistics';
import { useRenderTotalScore } from '../../pieces/scores';
import { TimeStatistic } from '../../pieces/TimeStatistic';
import { TotalScore } from '../../pieces/TotalScore';
import { useActualTime } from '../../pieces/useActualTime';
import { useEventField } from '../../pieces/useEventField';
import { type FoldingSizes, useFoldingStyle } from '../../pieces/useFoldingStyle';
import { useStatisticsRecord } from '../../pieces/useStatisticsRecord';

const block: FoldingSizes = { marginTop: [8, 0] };

const toPoints = (score?: string) => Number(score) || 0;

export const LiveScore = ({ eventId }: { eventId: number }) => {
  const statistics = useEventField(eventId, 'statistics');
  const eventDate = useEventField(eventId, 'eventDate') ?? '';
  const phase = useAppSelector((state) => {
    const id = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.MatchPhases)?.value;
    return selectMatchPhase(state, Number(id))?.name;
  });

  const record = useStatisticsRecord(eventId);
  const total = useRenderTotalScore(record);
  // The event comes with its score; without it a running match would begin at 0:0 until its record is there.
  const { homeScore, awayScore } = useEventScores({ statistics });
  return (
    <Animated.View style={useFoldingStyle(block)}>
      <TotalScore score={record ? total : [toPoints(homeScore), toPoints(awayScore)]} />
      <TimeStatistic phase={phase} time={useActualTime({ statistics, eventDate })} />
    </Animated.View>
  );
};
