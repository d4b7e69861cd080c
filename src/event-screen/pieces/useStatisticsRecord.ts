import { useMemo, useState } from 'react';
import { type RootState, useAppSelector } from '@/core/store';
import { selectEventById, selectEventStatistics } from '@/sports-data/events/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { getOwnScores, getRecordScores, withMissingPoints, withOwnScores } from './newest-scores';
import { useEventField } from './useEventField';

/** Returns whether the score in the detailed statistics equals the score that the server has sent with the event. */
const selectHasCurrentScore = (state: RootState, eventId: number) => {
  const { statistics } = selectEventById(state, eventId) ?? {};
  const score = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.Score)?.value;
  const { homeStatistics: home, awayStatistics: away } = selectEventStatistics(state, eventId) ?? {};
  return !score || score === `${home?.score ?? 0}:${away?.score ?? 0}`;
};

/**
 * Returns the detailed statistics of an event. The server sends the score both in these statistics and in the event
 * itself, so the score that changed last is used. Returns undefined if the statistics are from an earlier visit to the
 * page and their score is outdated.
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
