import { readBody } from '../body';
import { accountOf, type Router, requireUser, type Services } from '../context';
import { ApiError, invalidRequest } from '../errors';
import { PriceMessages } from '../price-messages';
import { respondWithStream } from '../streams';

export function addCashOut(routes: Router, { world, streams }: Services): void {
  const { bookmaker } = world;

  routes.get('/bets/cashout-updates', (context) => {
    const { id } = accountOf(context, world);
    const stream = streams.start((send) => {
      const messages = new PriceMessages(send);
      const unwatch = bookmaker.watchPrices(id, messages.add);
      return () => {
        unwatch();
        messages.stop();
      };
    });
    return respondWithStream(context, stream);
  });

  routes.post('/bets/sale', async (context) => {
    const user = requireUser(context);
    const { accountId, betId, cashoutAmount } = await readBody(context);
    if (typeof betId !== 'string' || typeof cashoutAmount !== 'number') {
      throw invalidRequest('A sale names the bet and its price');
    }
    const isOwn = accountId === user.accountId;
    const refusal = isOwn
      ? bookmaker.buyBack(user.accountId, betId, cashoutAmount)
      : 'CLIENT_INVALID_ACCOUNT';
    if (refusal) throw new ApiError(400, refusal, 'The sale was refused');
    return context.json({ betId, accountId, cashoutAmount });
  });
}
