import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';

type LinkedEvent = Pick<Event, 'id' | 'live'> & { tournament: Pick<Tournament, 'id' | 'sportId'> };

/**
 * @kept Not used by this app, but by web apps that share this code, which link to the list of a tournament's events.
 */
export const getLineTournamentLink = (tournament?: Pick<Tournament, 'id' | 'sportId'>) =>
  tournament ? `/line/${tournament.sportId}/${tournament.id}` : '';

/**
 * For a live event, returns the address of the page that lists the live events of the same sport. For other events,
 * returns the address of the page that lists the events of the same tournament.
 */
export const getEventBackLink = (event?: Omit<LinkedEvent, 'id'>) =>
  event?.live ? `/live/${event.tournament.sportId}` : getLineTournamentLink(event?.tournament);

export const getEventLink = (event?: LinkedEvent) => (event ? `${getEventBackLink(event)}/${event.id}` : '');
