import type { Sport } from '@/api/models/reference';

type EventIdsBySport = Record<number, number[]>;

/**
 * Lists the events of related sports together, such as cyber football under cybersport. Leaves out sports that are
 * missing in `sports`.
 */
export const aggregateGenericSports = (idsBySport: EventIdsBySport, sports: Record<number, Sport>) => {
  const aggregated: EventIdsBySport = {};
  for (const [sportId, eventIds] of Object.entries(idsBySport)) {
    const sport = sports[Number(sportId)];
    if (!sport) continue;
    const id = sport.genericSportId || sport.id;
    aggregated[id] = [...(aggregated[id] ?? []), ...eventIds];
  }
  return aggregated;
};
