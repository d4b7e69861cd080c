import type { LogoEntityType, TagRelated } from '@/core/wire';
import { counter } from '../models/events';
import { itemList } from '../models/lists';
import { logoList } from '../models/logos';
import { currency, language, matchPhase, player, sport, systemCurrency } from '../models/reference';
import { type DateTime, get, path, query, requiredQuery } from '../request/operation';
import { resource } from '../request/resource';
import { aggregateByGeneric, locale, requiredLocale, scheduledFrom, scheduledTo } from './values';

export class SportsCountersApi extends resource({
  getLineSportsCounters: get(
    '/sports-counters/line',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    itemList(counter),
  ),
  getLiveSportsCounters: get('/sports-counters/live', { aggregateByGeneric }, itemList(counter)),
  getResultSportsCounters: get(
    '/sports-counters/results',
    { date: requiredQuery<DateTime>('date'), aggregateByGeneric },
    itemList(counter),
  ),
  getScheduledSportsCounters: get(
    '/sports-counters/scheduled',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    itemList(counter),
  ),
}) {}

export class PlayersApi extends resource({
  getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, itemList(player)),
}) {}

export class LogosApi extends resource({
  getLogos: get(
    '/logos/{entity-type}',
    { entityType: path<LogoEntityType>('entity-type'), ids: requiredQuery<number[]>('ids') },
    logoList,
  ),
}) {}

export class SportsApi extends resource({
  getSports: get('/sports', { locale }, itemList(sport)),
  getUpdatesBySportId: get('/sports/{sport-id}/updates', { sportId: path<number>('sport-id') }),
}) {}

export class CurrenciesApi extends resource({
  getCurrencies: get('/currencies', { locale }, itemList(currency)),
}) {}

export class SystemCurrenciesApi extends resource({
  getSystemCurrencies: get('/system-currencies', { locale }, itemList(systemCurrency)),
}) {}

export class MatchPhasesApi extends resource({
  getMatchPhases: get('/match-phases', { locale: requiredLocale }, itemList(matchPhase)),
}) {}

export class LanguagesApi extends resource({
  getLanguages: get('/languages', {}, itemList(language)),
}) {}

/** @kept Not used by this app, but by other apps that share this code and load tags separately. */
export class TagsApi extends resource({
  getTagByCode: get('/tags/{tag-code}', { tagCode: path<string>('tag-code') }),
  getTags: get('/tags', { related: query<TagRelated>('related') }),
}) {}
