import { ApiManager, BetsApi } from '@/api';
import type { NewBetList } from '@/api/models/bets';
import { withdrawable } from '@/core/store/withdrawable';

const getApi = () => ApiManager.getApi(BetsApi);

/** Never withdrawn nor repeated: the server may have taken the bet all the same. */
export const makeBet = (request: { locale: string; newBetList: NewBetList }) => getApi().makeBet(request);

export const getBets = (request: Parameters<BetsApi['getBets']>[0]) =>
  withdrawable((signal) => getApi().getBets(request, { signal }));
