import type { LogoEntityType, TagRelated } from '@/core/wire';
import { counter } from '../models/events';
import { itemList } from '../models/lists';
import { logoList } from '../models/logos';
import { currency, language, matchPhase, player, sport, systemCurrency } from '../models/reference';
import { type DateTime, get, path, query, requiredQuery } from '../request/operation';
import { publicResource } from '../request/resource';
import { aggregateByGeneric, locale, requiredLocale, scheduledFrom, scheduledTo } from './values';

export class SportsCountersApi extends publicResource({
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

export class PlayersApi extends publicResource({
  getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, itemList(player)),
}) {}

export class LogosApi extends publicResource({
  getLogos: get(
    '/logos/{entity-type}',
    { entityType: path<LogoEntityType>('entity-type'), ids: requiredQuery<number[]>('ids') },
    logoList,
  ),
}) {}

export class SportsApi extends publicResource({
  getSports: get('/sports', { locale }, itemList(sport)),
  getUpdatesBySportId: get('/sports/{sport-id}/updates', { sportId: path<number>('sport-id') }),
}) {}

export class CurrenciesApi extends publicResource({
  getCurrencies: get('/currencies', { locale }, itemList(currency)),
}) {}

export class SystemCurrenciesApi extends publicResource({
  getSystemCurrencies: get('/system-currencies', { locale }, itemList(systemCurrency)),
}) {}

export class MatchPhasesApi extends publicResource({
  getMatchPhases: get('/match-phases', { locale: requiredLocale }, itemList(matchPhase)),
}) {}

export class LanguagesApi extends publicResource({
  getLanguages: get('/languages', {}, itemList(language)),
}) {}

/**
 * @kept Not used by this app, but by other apps that share this code and load the labels ("tags") of users and payment
 * methods.
 */
export class TagsApi extends publicResource(
  {
    getTagByCode: get('/tags/{tag-code}', { tagCode: path<string>('tag-code') }),
    getTags: get('/tags', { related: query<TagRelated>('related') }),
  },
  { isShared: false },
) {}
