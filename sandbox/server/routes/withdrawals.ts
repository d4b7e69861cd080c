import { type Body, parseBody, readBody, readText } from '../body';
import { accountOf, type Router, requireUser, type Services } from '../context';
import { ApiError, invalidRequest } from '../errors';
import { readOrder, transactionRecord } from '../payments/wire';
import { WithdrawalCodes } from '../payments/withdrawal-codes';
import { readLocale } from '../query';

export function addWithdrawals(routes: Router, { world, now, habits }: Services): void {
  const { cashier } = world;
  const codes = new WithdrawalCodes(world);

  const readWithdrawal = (body: Body, accountId: string) => {
    const parameters = Object.entries(body.parameters ?? {}).map(([name, value]) => [name, String(value)]);
    const order = { ...readOrder(body, accountId), parameters: Object.fromEntries(parameters) };
    if (order.amount > (world.account(accountId)?.balance ?? 0)) {
      throw new ApiError(400, 'BETS_INSUFFICIENT_BALANCE', 'Not enough money');
    }
    if (!cashier.canWithdraw(accountId, order)) {
      throw invalidRequest('The amount, the method or its account is wrong');
    }
    return order;
  };

  routes.get('/withdrawals/methods', (context) => {
    const { id } = accountOf(context, world);
    return context.json({ items: cashier.methods('withdrawals', id, readLocale(context)) });
  });

  routes.get('/withdrawals', (context) => {
    const statuses = (context.req.queries('statuses') ?? []).filter(Boolean);
    const all = cashier.withdrawals(requireUser(context).accountId, now() - habits.listDelayMs);
    const wanted = all.filter(({ status }) => statuses.length === 0 || statuses.includes(status));
    return context.json({ items: wanted.map(transactionRecord) });
  });

  routes.post('/verifications', async (context) => {
    const { id: userId, accountId } = requireUser(context);
    const body = await readBody(context);
    const requestBody = readText(body, 'requestBody');
    if (body.type !== 'WITHDRAWAL' || body.provider !== 'SMS_CODE' || !requestBody) {
      throw invalidRequest('A code is sent by SMS for the body of a withdrawal');
    }
    readWithdrawal(parseBody(requestBody), accountId);
    const sent = codes.send(userId, requestBody);
    if (typeof sent === 'number') return context.json({}, 429, { 'retry-after': String(sent) });
    return context.json({ id: sent });
  });

  routes.post('/withdrawals', async (context) => {
    const { id: userId, accountId } = requireUser(context);
    const requestBody = await context.req.text();
    // There must be no `await` between this check and `use`, because one code could then confirm two withdrawals.
    const use = codes.check({
      id: context.req.header('verification-id') ?? '',
      userId,
      code: context.req.header('verification-code') ?? '',
      requestBody,
    });
    if (!use) throw new ApiError(400, 'INCORRECT_VALIDATION_CODE', 'Incorrect code');
    const withdrawal = cashier.withdraw(accountId, readWithdrawal(parseBody(requestBody), accountId));
    use();
    return context.json({ items: [transactionRecord(withdrawal)] });
  });
}
