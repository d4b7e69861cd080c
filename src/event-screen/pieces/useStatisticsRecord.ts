import { useMemo, useState } from 'react';
import { type RootState, useAppSelector } from '@/core/store';
import { selectEventById, selectEventStatistics } from '@/sports-data/events/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { getOwnScores, getRecordScores, withMissingPoints, withOwnScores } from './newest-scores';
import { useEventField } from './useEventField';

/** Whether the record tells the score that the event itself comes with, if it comes with one. */
const selectIsInStep = (state: RootState, eventId: number) => {
  const { statistics } = selectEventById(state, eventId) ?? {};
  const score = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.Score)?.value;
  const { homeStatistics: home, awayStatistics: away } = selectEventStatistics(state, eventId) ?? {};
  return !score || score === `${home?.score ?? 0}:${away?.score ?? 0}`;
};

/**
 * The statistics of the event. Those of an earlier visit are still in the store: if their score is an old one, there
 * are none until the next answer. Afterwards both the event and its record tell the scores, each when it is answered:
 * those that have changed last are the ones that hold.
 */
export const useStatisticsRecord = (eventId: number) => {
  const record = useAppSelector((state) => selectEventStatistics(state, eventId));
  const isInStep = useAppSelector((state) => selectIsInStep(state, eventId));
  const [doubted, setDoubted] = useState(record);
  if (doubted && (isInStep || record !== doubted)) setDoubted(undefined);

  const statistics = useEventField(eventId, 'statistics');
  const own = getOwnScores(statistics);
  const recorded = getRecordScores(record);
  const [known, setKnown] = useState({ own, recorded, isOwnNewer: false });
  if (own !== known.own || recorded !== known.recorded)
    setKnown({ own, recorded, isOwnNewer: recorded === known.recorded });

  return useMemo(() => {
    if (doubted || !record) return undefined;
    return (known.isOwnNewer ? withOwnScores : withMissingPoints)(record, statistics);
  }, [doubted, record, known.isOwnNewer, statistics]);
};
