import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppSelector } from '@/core/store';
import { selectEventStatistics } from '@/sports-data/events/selectors';
import { useCurrentServer } from '@/sports-data/statistics/match-statistics';
import { useEventField } from '../../pieces/useEventField';
import { useEventSides } from '../../pieces/useEventSides';
import { CompetitorsName } from './CompetitorsName';
import { collapsing } from './collapsing';
import { Score } from './Score';

export const Competitors = ({ eventId, collapsed }: { eventId: number; collapsed: boolean }) => {
  const { homeCompetitors, awayCompetitors } = useEventSides(eventId);
  const server = useCurrentServer({ statistics: useEventField(eventId, 'statistics') })?.value;
  const record = useAppSelector((state) => selectEventStatistics(state, eventId));
  const hasScore = record?.homeStatistics.score !== undefined || record?.awayStatistics.score !== undefined;
  return (
    <View style={styles.block}>
      <View style={styles.names}>
        <CompetitorsName
          name={homeCompetitors[0]?.name}
          collapsed={collapsed}
          isActiveCurrentServe={server === '1'}
        />
        <CompetitorsName
          name={awayCompetitors[0]?.name}
          collapsed={collapsed}
          isActiveCurrentServe={server === '2'}
        />
      </View>
      {hasScore && (
        <Animated.View style={[styles.scores, collapsing, { marginTop: collapsed ? 0 : 8 }]}>
          <Score {...record.homeStatistics} collapsed={collapsed} />
          <Score {...record.awayStatistics} collapsed={collapsed} last />
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  names: { flexShrink: 1 },
  scores: { marginLeft: 20 },
});
