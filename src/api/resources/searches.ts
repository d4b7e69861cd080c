import type { EventsPage } from '../models/events';
import type { ItemList } from '../models/lists';
import type { Tournament } from '../models/tournaments';
import { answer, get, requiredQuery } from '../request/operation';
import { requiredLocale, sportId } from './values';

// Searches that several resource classes offer.

const values = { query: requiredQuery<string>('query'), sportId, locale: requiredLocale };

export const searchEvents = get('/events/search', values, answer<EventsPage>());
export const searchTournaments = get('/tournaments/search', values, answer<ItemList<Tournament>>());
