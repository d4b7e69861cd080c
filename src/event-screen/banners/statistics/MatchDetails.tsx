import { ESportsCodes } from '@/api/sports-codes';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { Comment } from '../../pieces/Comment';
import { type Counter, CounterStrip } from '../../pieces/CounterStrip';
import type { PageEvent } from '../../pieces/page-event';
import { useRenderScoresByPeriod } from '../../pieces/scores';
import { useEventField } from '../../pieces/useEventField';
import { useEventSport } from '../../pieces/useEventSport';
import { useStatisticsRecord } from '../../pieces/useStatisticsRecord';
import { ScoreRow } from './ScoreRow';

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
