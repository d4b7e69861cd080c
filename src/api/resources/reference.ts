import type { LogoEntityType, TagRelated } from '@/core/wire';
import type { SportCounter } from '../models/events';
import type { ItemList } from '../models/lists';
import type { LogoList } from '../models/logos';
import type { Currency, Language, MatchPhase, Player, Sport, SystemCurrency } from '../models/reference';
import { answer, type DateTime, get, path, query, requiredQuery } from '../request/operation';
import { resource } from '../request/resource';
import { aggregateByGeneric, locale, requiredLocale, scheduledFrom, scheduledTo } from './values';

export class SportsCountersApi extends resource({
  getLineSportsCounters: get(
    '/sports-counters/line',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    answer<ItemList<SportCounter>>(),
  ),
  getLiveSportsCounters: get(
    '/sports-counters/live',
    { aggregateByGeneric },
    answer<ItemList<SportCounter>>(),
  ),
  getResultSportsCounters: get(
    '/sports-counters/results',
    { date: requiredQuery<DateTime>('date'), aggregateByGeneric },
    answer<ItemList<SportCounter>>(),
  ),
  getScheduledSportsCounters: get(
    '/sports-counters/scheduled',
    { scheduledFrom, scheduledTo, aggregateByGeneric },
    answer<ItemList<SportCounter>>(),
  ),
}) {}

export class PlayersApi extends resource({
  getPlayers: get('/players', { locale, ids: requiredQuery<number[]>('ids') }, answer<ItemList<Player>>()),
}) {}

export class LogosApi extends resource({
  getLogos: get(
    '/logos/{entity-type}',
    { entityType: path<LogoEntityType>('entity-type'), ids: requiredQuery<number[]>('ids') },
    answer<LogoList>(),
  ),
}) {}

export class SportsApi extends resource({
  getSports: get('/sports', { locale }, answer<ItemList<Sport>>()),
  getUpdatesBySportId: get('/sports/{sport-id}/updates', { sportId: path<number>('sport-id') }),
}) {}

export class CurrenciesApi extends resource({
  getCurrencies: get('/currencies', { locale }, answer<ItemList<Currency>>()),
}) {}

export class SystemCurrenciesApi extends resource({
  getSystemCurrencies: get('/system-currencies', { locale }, answer<ItemList<SystemCurrency>>()),
}) {}

export class MatchPhasesApi extends resource({
  getMatchPhases: get('/match-phases', { locale: requiredLocale }, answer<ItemList<MatchPhase>>()),
}) {}

export class LanguagesApi extends resource({
  getLanguages: get('/languages', {}, answer<ItemList<Language>>()),
}) {}

export class TagsApi extends resource({
  getTagByCode: get('/tags/{tag-code}', { tagCode: path<string>('tag-code') }),
  getTags: get('/tags', { related: query<TagRelated>('related') }),
}) {}
