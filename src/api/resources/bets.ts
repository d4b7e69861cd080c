import type { BetStatus, BetType, VirtualGameVendor } from '@/core/wire';
import { basket, type OutcomeIdentifier } from '../models/basket';
import { type BetSale, bet, betsStatistics, type NewBetList, soldBet } from '../models/bets';
import { offsetPage } from '../models/lists';
import {
  body,
  type DateTime,
  del,
  get,
  patch,
  path,
  post,
  query,
  requiredQuery,
  urgentGet,
} from '../request/operation';
import { privateResource } from '../request/resource';
import { limit, locale, offset } from './values';

const basketAccountId = path<string>('account-id');

export class BasketsApi extends privateResource({
  deleteBasket: del('/accounts/{account-id}/basket', { accountId: basketAccountId }),
  deleteBasketOutcome: del('/accounts/{account-id}/basket/{outcome-id}', {
    accountId: basketAccountId,
    outcomeId: path<string>('outcome-id'),
  }),
  getBasket: get('/accounts/{account-id}/basket', { accountId: basketAccountId, locale }, basket),
  updateBasketOutcomes: patch(
    '/accounts/{account-id}/basket',
    { accountId: basketAccountId, locale, outcomeIdentifier: body<OutcomeIdentifier>() },
    basket,
  ),
}) {}

export class BetsApi extends privateResource({
  deleteBets: del('/bets', {}),
  getBets: urgentGet(
    '/bets',
    {
      accountId: query<string>('account-id'),
      locale,
      createdFrom: query<DateTime>('created-from'),
      createdTo: query<DateTime>('created-to'),
      status: query<BetStatus>('status'),
      offset,
      limit,
      types: query<BetType[]>('types'),
      gameVendor: query<VirtualGameVendor>('game-vendor'),
    },
    offsetPage(bet),
  ),
  getBetsStatistics: get('/bets-statistics', { accountId: query<string>('account-id') }, betsStatistics),
  getCashoutUpdates: get('/bets/cashout-updates', { accountId: requiredQuery<string>('account-id') }),
  makeBet: post('/bets', { locale, newBetList: body<NewBetList>() }),
  sellBet: post('/bets/sale', { betSale: body<BetSale>() }, soldBet),
}) {}
