import type { LogoEntityType, TagRelated } from '@/core/wire';
import { counter } from '../models/events';
import { itemList } from '../models/lists';
import { logoList } from '../models/logos';
import { currency, language, matchPhase, player, sport, systemCurrency } from '../models/reference';
import { answer, type DateTime, get, path, query, requiredQuery } from '../request/operation';
import { resource } from '../request/resource';
import { aggregateByGeneric, locale, requiredLocale, scheduledFrom, scheduledTo } from './values';

export class SportsCountersApi extends resource({
  getLineSportsCounters: get(
    '/sports-counters/line',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    answer(itemList(counter)),
  ),
  getLiveSportsCounters: get('/sports-counters/live', { aggregateByGeneric }, answer(itemList(counter))),
  getResultSportsCounters: get(
    '/sports-counters/results',
    { date: requiredQuery<DateTime>('date'), aggregateByGeneric },
    answer(itemList(counter)),
  ),
  getScheduledSportsCounters: get(
    '/sports-counters/scheduled',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    answer(itemList(counter)),
  ),
}) {}

export class PlayersApi extends resource({
  getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, answer(itemList(player))),
}) {}

export class LogosApi extends resource({
  getLogos: get(
    '/logos/{entity-type}',
    { entityType: path<LogoEntityType>('entity-type'), ids: requiredQuery<number[]>('ids') },
    answer(logoList),
  ),
}) {}

export class SportsApi extends resource({
  getSports: get('/sports', { locale }, answer(itemList(sport))),
  getUpdatesBySportId: get('/sports/{sport-id}/updates', { sportId: path<number>('sport-id') }),
}) {}

export class CurrenciesApi extends resource({
  getCurrencies: get('/currencies', { locale }, answer(itemList(currency))),
}) {}

export class SystemCurrenciesApi extends resource({
  getSystemCurrencies: get('/system-currencies', { locale }, answer(itemList(systemCurrency))),
}) {}

export class MatchPhasesApi extends resource({
  getMatchPhases: get('/match-phases', { locale: requiredLocale }, answer(itemList(matchPhase))),
}) {}

export class LanguagesApi extends resource({
  getLanguages: get('/languages', {}, answer(itemList(language))),
}) {}

export class TagsApi extends resource({
  getTagByCode: get('/tags/{tag-code}', { tagCode: path<string>('tag-code') }),
  getTags: get('/tags', { related: query<TagRelated>('related') }),
}) {}
