import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ESportsCodes } from '@/api/sports-codes';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Comment } from '../../pieces/Comment';
import { type Counter, CounterStrip } from '../../pieces/CounterStrip';
import { type PageEvent, useEventField, useEventSport } from '../../pieces/event-fields';
import { useRenderScoresByPeriod, useStatisticsRecord } from '../../pieces/scores';

/** The scores of all periods in one line, below a divider. */
const ScoreRow = observer(({ score }: { score: string }) => {
  const { Content, Divider } = useTokenSubTheme();
  if (!score) return null;
  return (
    <>
      <View style={[styles.rule, { backgroundColor: Divider.TransparentSecondary }]} />
      <TextComponent text={`(${score})`} size="s12" height="s" color={Content.TransparentPrimary} />
    </>
  );
});

/** The statistics that the event's header shows for each sport. */
const STATS_SPORTS: Partial<Record<string, readonly Counter[]>> = {
  [ESportsCodes.FOOTBALL]: ['freeKicks', 'yellowCards', 'corners', 'shotsOnTarget', 'offsides'],
};

/**
 * Returns the scores of all periods as a text, such as "1:0, 2:1". Until the detailed statistics have loaded, uses the
 * scores that the server has sent with the event.
 */
const usePeriods = (eventId: number) => {
  const record = useStatisticsRecord(eventId);
  const statistics = useEventField(eventId, 'statistics');
  const { scoresRow } = useRenderScoresByPeriod(record);
  if (record) return scoresRow;
  return getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.ScoresByPeriods)?.value ?? '';
};

/**
 * Shows the score of each period, statistics such as corners, and the server's comments about the match. Usually empty
 * before the match.
 */
export const MatchDetails = ({ event: { id: eventId, live } }: { event: PageEvent }) => {
  const comments = useEventField(eventId, 'comments');
  const counters = STATS_SPORTS[useEventSport(eventId)?.code ?? ''];
  return (
    <>
      <ScoreRow score={usePeriods(eventId)} />
      {counters && <CounterStrip eventId={eventId} counters={counters} isAwaited={live} />}
      {!!comments?.length && <Comment comment={comments.join(', ')} />}
    </>
  );
};

const styles = StyleSheet.create({ rule: { height: 1, marginVertical: 8, marginHorizontal: 16 } });
