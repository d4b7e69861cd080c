import type { Event } from '@/api/models/events';

export { getEventsBySearch as searchEventsByCompetitorsName } from '@/core/utils/search';

/** Event ids by sport id. */
export const groupEventItemsBySport = (events: readonly Pick<Event, 'id' | 'tournament'>[]) => {
  const idsBySport: Record<number, number[]> = {};
  for (const { id, tournament } of events) {
    const ids = idsBySport[tournament.sportId] ?? [];
    ids.push(id);
    idsBySport[tournament.sportId] = ids;
  }
  return idsBySport;
};

/** Of an event or a tournament. */
export const isTopEntity = ({ tags }: Pick<Event, 'tags'>, topTagId?: number | null) =>
  !!topTagId && (tags?.includes(topTagId) ?? false);
