import { ESportsCodes } from '@/api/sports-codes';
import type { PageEvent } from '../../pieces/page-event';
import { useEventSport } from '../../pieces/useEventSport';
import { EventStatisticTable } from '../set-table/EventStatisticTable';
import { EventStatisticDefault } from './EventStatisticDefault';

/** The codes of the sports that are played in sets. */
const TableStatisticBySport: readonly string[] = [
  ESportsCodes.TENNIS,
  ESportsCodes.VOLLEYBALL,
  ESportsCodes.BEACH_VOLLEYBALL,
  ESportsCodes.BADMINTON,
  ESportsCodes.TABLE_TENNIS,
];

/** A match in sets gets its table when it begins. */
export const EventStatistic = ({ event }: { event: PageEvent }) => {
  const sportCode = useEventSport(event.id)?.code ?? '';
  const hasTable = event.live && TableStatisticBySport.includes(sportCode);
  return hasTable ? <EventStatisticTable event={event} /> : <EventStatisticDefault event={event} />;
};
