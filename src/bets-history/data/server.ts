import { ApiManager, BetsApi } from '@/api';
import type { BetSale } from '@/api/models/bets';

const getApi = () => ApiManager.getApi(BetsApi);

// Share the bet slip's request, because the bet slip remembers listed bets to recognise new ones after a lost response.
export { getBets } from '@/bet-slip/server/bets';

export const getBetsStatistics = (request: { accountId?: string }) => getApi().getBetsStatistics(request);

export const deleteBets = () => getApi().deleteBets();

/** Sells a bet. Never repeat this request, because the server may have sold the bet although the response was lost. */
export const sellBet = (request: { betSale: BetSale }) => getApi().sellBet(request);
