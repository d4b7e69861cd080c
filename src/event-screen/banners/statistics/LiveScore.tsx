import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { selectMatchPhase } from '@/sports-data/reference/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { TimeStatistic } from '../../pieces/TimeStatistic';
import { TotalScore } from '../../pieces/TotalScore';
import { useActualTime } from '../../pieces/useActualTime';
import { useEventField } from '../../pieces/useEventField';
import { type FoldingSizes, useFoldingStyle } from '../../pieces/useFoldingStyle';
import { useTotalScore } from '../../pieces/useTotalScore';

const block: FoldingSizes = { marginTop: [8, 0] };

export const LiveScore = ({ eventId }: { eventId: number }) => {
  const statistics = useEventField(eventId, 'statistics');
  const eventDate = useEventField(eventId, 'eventDate') ?? '';
  const phase = useAppSelector((state) => {
    const id = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.MatchPhases)?.value;
    return selectMatchPhase(state, Number(id))?.name;
  });
  return (
    <Animated.View style={[styles.block, useFoldingStyle(block)]}>
      <TotalScore score={useTotalScore(eventId)} />
      <TimeStatistic phase={phase} time={useActualTime({ statistics, eventDate })} />
    </Animated.View>
  );
};

// Give the score a fixed share of the width. Otherwise, a long text below the score would move the team logos away from
// the team names.
const styles = StyleSheet.create({ block: { flex: 1, minWidth: 0 } });
