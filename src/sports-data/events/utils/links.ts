import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';

type LinkedEvent = Pick<Event, 'id' | 'live'> & { tournament: Pick<Tournament, 'id' | 'sportId'> };

/** @kept */
export const getLineTournamentLink = (tournament?: Pick<Tournament, 'id' | 'sportId'>) =>
  tournament ? `/line/${tournament.sportId}/${tournament.id}` : '';

/** The list that the event stands in. */
export const getEventBackLink = (event?: Omit<LinkedEvent, 'id'>) =>
  event?.live ? `/live/${event.tournament.sportId}` : getLineTournamentLink(event?.tournament);

export const getEventLink = (event?: LinkedEvent) => (event ? `${getEventBackLink(event)}/${event.id}` : '');
