import { ApiManager, BetsApi } from '@/api';
import type { BetSale } from '@/api/models/bets';

const getApi = () => ApiManager.getApi(BetsApi);

// The list of bets is asked for as the slip does, which learns from it what became of a bet without an answer.
export { getBets } from '@/bet-slip/server/bets';

export const getBetsStatistics = (request: { accountId?: string }) => getApi().getBetsStatistics(request);

export const deleteBets = () => getApi().deleteBets();

/** Never repeated: the server may have sold the bet all the same. */
export const sellBet = (request: { betSale: BetSale }) => getApi().sellBet(request);
