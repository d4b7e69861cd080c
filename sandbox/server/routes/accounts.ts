/*
 * Adds the routes that read an account: its record, a stream of its balance and bonus, and its
 * coupons. Routes with an id in their path get the account through `requireAccount`, which ties it
 * to the request's user. Nothing here changes an account.
 */
import type { Account } from '../../world';
import { type Router, requireAccount, requireUser, type Services } from '../context';
import { notFound } from '../errors';
import { encodeMessage, respondWithStream } from '../streams';

/** The app doesn't use the field `typeId`, so it is the same for all accounts. */
const TYPE_ID = 1;

const accountRecord = ({ id, currencyId, balance, reserved, bonus }: Account) => ({
  id,
  typeId: TYPE_ID,
  currencyId,
  balance,
  reserved,
  bonus,
});

export function addAccounts(routes: Router, { world, streams }: Services): void {
  routes.get('/accounts/default', (context) => {
    const account = world.account(requireUser(context).accountId);
    if (!account) throw notFound('No account');
    return context.json(accountRecord(account));
  });

  routes.get('/accounts/:id/updates', (context) => {
    const { id } = requireAccount(context, world, context.req.param('id'));
    // Looks the account up again for each message, so that the stream sends the current amounts
    // and not those from when it was opened.
    const message = () => {
      const { balance = 0, bonus = 0 } = world.account(id) ?? {};
      return encodeMessage({ accountUpdate: { balance, bonus } });
    };
    const stream = streams.start((send) => world.watchAccount(id, () => send(message())));
    return respondWithStream(context, stream);
  });

  routes.get('/accounts/:id/coupons', (context) => {
    const { coupons } = requireAccount(context, world, context.req.param('id'));
    // Empty values are dropped, so `?apply-statuses=` counts as no filter and returns all coupons.
    const statuses = context.req.queries('apply-statuses')?.filter(Boolean) ?? [];
    return context.json({
      items: coupons.filter(({ status }) => statuses.length === 0 || statuses.includes(status)),
    });
  });
}
