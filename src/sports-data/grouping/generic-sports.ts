import type { Sport } from '@/api/models/reference';

type EventIdsBySport = Record<number, number[]>;

/** Puts the events of the sports that a generic sport stands for under that one. Unknown sports are left out. */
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
