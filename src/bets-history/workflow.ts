import { untilLogOut } from '@/account/provider/until-log-out';
import { all, call } from '@/core/store/effects';
import { watchPrices } from './cash-out/price-stream';
import { sellBets } from './cash-out/sale';
import { watchBets } from './data/workflows';

export const betsHistoryProviderSaga = untilLogOut(function* () {
  yield all([call(watchBets), call(watchPrices), call(sellBets)]);
});
