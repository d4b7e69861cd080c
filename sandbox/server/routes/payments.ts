import { setTimeout as pause } from 'node:timers/promises';
import type { Context } from 'hono';
import type { Coin, Deposit } from '../../world';
import { readBody, readText } from '../body';
import { accountOf, type Router, requireUser, type Services } from '../context';
import { invalidRequest } from '../errors';
import { readAppearance, readAppearanceCookie, withAppearance } from '../page-appearance';
import { sealVisit } from '../payments/visits';
import { readOrder, transactionRecord } from '../payments/wire';
import { drawQrCode } from '../pictures/qr-code';
import { originOf, readLocale } from '../query';

const WALLET = 3941;
const BITCOIN = 3966;
/**
 * Delays the response when a user deposits Bitcoin, so that developers can test what happens if the user chooses
 * another cryptocurrency before it arrives.
 */
const BITCOIN_DELAY_MS = 2000;

const coinParameters = ({ code, least, address, memo }: Coin) => [
  { name: code, value: least, parameter_type: 'DOUBLE_PARAMETER' },
  { name: 'Address', value: address, parameter_type: 'STRING_PARAMETER' },
  ...(memo ? [{ name: 'Memo', value: memo, parameter_type: 'STRING_PARAMETER' }] : []),
  { name: 'QR', value: drawQrCode(address).toString('base64'), parameter_type: 'IMAGE_PARAMETER' },
];

/**
 * Reads the address to which the user returns after a payment. Throws an error if it isn't an http or https address.
 */
function readReturnAddress(context: Context, text: string): string {
  const base = originOf(context);
  const address = URL.canParse(text, base) ? new URL(text, base) : undefined;
  if (!text || !address || !/^https?:$/.test(address.protocol)) {
    throw invalidRequest(`Nobody can return to "${text}"`);
  }
  return address.href;
}

export function addPayments(routes: Router, { world, now, habits }: Services): void {
  const { cashier } = world;

  routes.get('/payment-method-groups', (context) =>
    context.json({ items: cashier.groups(readLocale(context)) }),
  );

  routes.get('/payments/methods', (context) => {
    const { id } = accountOf(context, world);
    return context.json({ items: cashier.methods('deposits', id, readLocale(context)) });
  });

  routes.get('/payments/accounts', (context) => {
    accountOf(context, world);
    return context.json({ items: [] });
  });

  routes.get('/payments', (context) => {
    const deposits = cashier.deposits(requireUser(context).accountId, now() - habits.listDelayMs);
    const sent = deposits.filter(({ status }) => status === 'SUCCESS' || status === 'IN_PROGRESS');
    return context.json({ items: sent.map(transactionRecord) });
  });

  const describePaymentPage = (
    context: Context,
    { id, methodId, code }: Deposit,
    success: string,
    fail: string,
  ) => {
    const coin = cashier.coin(methodId);
    if (coin) return { parameters: coinParameters(coin) };
    const { russian } = readAppearance(context);
    if (code) {
      const name = russian ? 'Код для терминала' : 'Code for the terminal';
      return { parameters: [{ name, value: code, parameter_type: 'STRING_PARAMETER' }] };
    }
    const look = readAppearanceCookie(context);
    const ends = { success: withAppearance(success, look), fail: withAppearance(fail, look) };
    const visit = sealVisit({ depositId: id, ...ends, look });
    const address = `${originOf(context)}/partners/payments/${visit}`;
    return {
      [methodId === WALLET ? 'postUrl' : 'redirectUrl']: address,
      parameters: [
        {
          name: 'description',
          value: russian ? 'Пополнение счёта' : 'Account top-up',
          parameter_type: 'STRING_PARAMETER',
        },
      ],
    };
  };

  routes.post('/payments', async (context) => {
    const { accountId } = requireUser(context);
    const body = await readBody(context);
    const success = readReturnAddress(context, readText(body, 'successRedirectUrl'));
    const fail = readReturnAddress(context, readText(body, 'failRedirectUrl'));
    const deposit = cashier.open(accountId, readOrder(body, accountId));
    if (!deposit) throw invalidRequest('The amount or the method is wrong');
    if (deposit.methodId === BITCOIN) await pause(BITCOIN_DELAY_MS, undefined, { ref: false });
    return context.json({
      ...describePaymentPage(context, deposit, success, fail),
      payment: transactionRecord(deposit),
    });
  });
}
