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

/** In milliseconds. So long the server may be busy with a bet or a sale whose answer was lost. */
export const LONGEST_WORK = 60_000;
/** So long a network may still deliver what was sent. A bet that isn't listed after that wasn't placed. */
export const LATEST_ARRIVAL = 300_000;
/** Between two looks at what became of it: the user waits, and the server may be done at any moment. */
export const PAUSES = { minInterval: 1000, maxInterval: 5000 };
