import type { Context } from 'hono';
import type { Account } from '../../world';
import { type Router, requireUser, type ServerEnv, type Services } from '../context';
import { notFound } from '../errors';
import { answerStream, encodeMessage } from '../streams';

/** An account has no kinds here. */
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
  /** The account that the address names, if it is the user's own. */
  function requireAccount(context: Context<ServerEnv>): Account {
    const user = requireUser(context);
    const id = context.req.param('id');
    const account = id === user.accountId ? world.account(id) : undefined;
    if (!account) throw notFound(`No account ${id} of yours`);
    return account;
  }

  routes.get('/accounts/default', (context) => {
    const account = world.account(requireUser(context).accountId);
    if (!account) throw notFound('No account');
    return context.json(accountRecord(account));
  });

  routes.get('/accounts/:id/updates', (context) => {
    const { id } = requireAccount(context);
    const message = () => {
      const { balance = 0, bonus = 0 } = world.account(id) ?? {};
      return encodeMessage({ accountUpdate: { balance, bonus } });
    };
    const stream = streams.start((send) => world.watchAccount(id, () => send(message())));
    return answerStream(context, stream);
  });

  routes.get('/accounts/:id/coupons', (context) => {
    const { coupons } = requireAccount(context);
    const statuses = context.req.queries('apply-statuses')?.filter(Boolean) ?? [];
    return context.json({
      items: coupons.filter(({ status }) => statuses.length === 0 || statuses.includes(status)),
    });
  });
}
