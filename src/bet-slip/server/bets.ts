import { ApiManager, BetsApi } from '@/api';
import type { Bet, NewBetList } from '@/api/models/bets';
import { withdrawable } from '@/core/store/withdrawable';

const getApi = () => ApiManager.getApi(BetsApi);

/** Never withdrawn nor repeated: the server may have taken the bet all the same. */
export const makeBet = (request: { locale: string; newBetList: NewBetList }) => getApi().makeBet(request);

/** All that any list has held since the app was started, by id. What is sent afterwards is none of them. */
export const heardBets = new Map<string, Bet>();

export const getBets = (request: Parameters<BetsApi['getBets']>[0]) =>
  withdrawable(async (signal) => {
    const answer = await getApi().getBets(request, { signal });
    for (const bet of answer.data.items) heardBets.set(bet.id, bet);
    return answer;
  });
