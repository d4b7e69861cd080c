import { eventsPage } from '../models/events';
import { itemList } from '../models/lists';
import { tournament } from '../models/tournaments';
import { get, requiredQuery } from '../request/operation';
import { requiredLocale, sportId } from './values';

const values = { query: requiredQuery<string>('query'), sportId, locale: requiredLocale };

export const searchEvents = get('/events/search', values, eventsPage);
export const searchTournaments = get('/tournaments/search', values, itemList(tournament));
