import { ESportsCodes } from '@/api/sports-codes';
import { useAppSelector } from '@/core/store';
import { selectEventStatistics } from '@/sports-data/events/selectors';
import { Comment } from '../pieces/Comment';
import { type Counter, CounterStrip } from '../pieces/CounterStrip';
import { useRenderScoresByPeriod } from '../pieces/scores';
import { useEventField } from '../pieces/useEventField';
import { useEventSport } from '../pieces/useEventSport';
import { ScoreRow } from './ScoreRow';

/** By the sport's code. */
const STATS_SPORTS: Partial<Record<string, readonly Counter[]>> = {
  [ESportsCodes.FOOTBALL]: ['freeKicks', 'yellowCards', 'corners', 'shotsOnTarget', 'offsides'],
};

/** Whatever there is to tell of a match beyond its score; nothing of most that haven't begun. */
export const MatchDetails = ({ eventId }: { eventId: number }) => {
  const record = useAppSelector((state) => selectEventStatistics(state, eventId));
  const comments = useEventField(eventId, 'comments');
  const counters = STATS_SPORTS[useEventSport(eventId)?.code ?? ''];
  return (
    <>
      <ScoreRow score={useRenderScoresByPeriod(record).scoresRow} />
      {counters && <CounterStrip eventId={eventId} counters={counters} />}
      {!!comments?.length && <Comment comment={comments.join(', ')} />}
    </>
  );
};
