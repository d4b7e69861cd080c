import { useMemo, useState } from 'react';
import { type RootState, useAppSelector } from '@/core/store';
import { selectEventById, selectEventStatistics } from '@/sports-data/events/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { getOwnScores, getRecordScores, withMissingPoints, withOwnScores } from './newest-scores';
import { useEventField } from './useEventField';

/** Returns whether the event's statistics contain the same score as the event's own data. */
const selectHasCurrentScore = (state: RootState, eventId: number) => {
  const { statistics } = selectEventById(state, eventId) ?? {};
  const score = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.Score)?.value;
  const { homeStatistics: home, awayStatistics: away } = selectEventStatistics(state, eventId) ?? {};
  return !score || score === `${home?.score ?? 0}:${away?.score ?? 0}`;
};

/**
 * Returns the statistics of an event. The event's own data is requested separately and contains scores, too. If these
 * have changed later than the scores in the statistics, they replace them. Returns undefined while the only statistics
 * are from an earlier visit to the page and their score is outdated.
 */
export const useStatisticsRecord = (eventId: number) => {
  const record = useAppSelector((state) => selectEventStatistics(state, eventId));
  const hasCurrentScore = useAppSelector((state) => selectHasCurrentScore(state, eventId));
  const [outdatedRecord, setOutdatedRecord] = useState(record);
  if (outdatedRecord && (hasCurrentScore || record !== outdatedRecord)) setOutdatedRecord(undefined);

  const statistics = useEventField(eventId, 'statistics');
  const own = getOwnScores(statistics);
  const recorded = getRecordScores(record);
  const [known, setKnown] = useState({ own, recorded, isOwnNewer: false });
  if (own !== known.own || recorded !== known.recorded)
    setKnown({ own, recorded, isOwnNewer: recorded === known.recorded });

  return useMemo(() => {
    if (outdatedRecord || !record) return undefined;
    return (known.isOwnNewer ? withOwnScores : withMissingPoints)(record, statistics);
  }, [outdatedRecord, record, known.isOwnNewer, statistics]);
};
