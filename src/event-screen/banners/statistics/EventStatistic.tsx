import { ESportsCodes } from '@/api/sports-codes';
import type { PageEvent } from '../../pieces/page-event';
import { useEventSport } from '../../pieces/useEventSport';
import { EventStatisticTable } from '../set-table/EventStatisticTable';
import { EventStatisticDefault } from './EventStatisticDefault';

/** The codes of sports that are played in sets. */
const TableStatisticBySport: readonly string[] = [
  ESportsCodes.TENNIS,
  ESportsCodes.VOLLEYBALL,
  ESportsCodes.BEACH_VOLLEYBALL,
  ESportsCodes.BADMINTON,
  ESportsCodes.TABLE_TENNIS,
];

/**
 * Shows the score of an event. Live matches in sports with sets, such as tennis, have a table with the score of each
 * set.
 */
export const EventStatistic = ({ event }: { event: PageEvent }) => {
  const sportCode = useEventSport(event.id)?.code ?? '';
  const hasTable = event.live && TableStatisticBySport.includes(sportCode);
  return hasTable ? <EventStatisticTable event={event} /> : <EventStatisticDefault event={event} />;
};
