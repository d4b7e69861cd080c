import type { AxiosResponse } from 'axios';
import type { ItemList } from '@/api/models/lists';
import type { PaymentTransaction } from '@/api/models/payments';
import { number, record, type TypeOf, text } from '@/api/records';
import { PaymentStatus } from '@/core/wire';
import { getMeaning, type OrderKind } from '@/orders/order';
import { readOrders } from '@/orders/sent-orders';
import { getWithdrawals } from './histories';

/**
 * What the app stores about a withdrawal, so that it can find the withdrawal in the server's list if the response is
 * lost. The card number isn't stored.
 */
const withdrawal = record({
  methodId: number,
  /** Amount in hundredths of the currency. */
  amount: number,
  /** The id of the SMS code that confirmed the withdrawal. */
  codeId: text,
});
export type Withdrawal = TypeOf<typeof withdrawal>;

/**
 * The statuses of withdrawals that the server has accepted. With any other status, the money is back on the account.
 */
const MADE = [PaymentStatus.New, PaymentStatus.InProgress, PaymentStatus.Success];

/** Returns the first part of a split withdrawal, with the amount of all parts. */
export const joinParts = (first: PaymentTransaction, ...others: PaymentTransaction[]) => ({
  ...first,
  amount: others.reduce((sum, { amount }) => sum + amount, first.amount),
});

/**
 * The server creates the parts of a split withdrawal within this time. Users can't confirm two withdrawals so quickly.
 */
const LONGEST_SPLIT_MS = 1000;

/**
 * Joins the parts into which the server may have split a large withdrawal. Otherwise, the app wouldn't find the
 * withdrawal in the server's list, and the user might send it again.
 */
const joinSplitWithdrawals = (content: Withdrawal, items: readonly PaymentTransaction[]) => {
  const joined: PaymentTransaction[] = [];
  for (const item of items) {
    const last = joined.at(-1);
    const isPart =
      last &&
      last.methodId === item.methodId &&
      Math.abs(Date.parse(last.createdAt) - Date.parse(item.createdAt)) <= LONGEST_SPLIT_MS &&
      last.amount + item.amount <= content.amount &&
      ![last, item].some((one) => withdrawalOrders.isLike(content, one));
    // Use the id of the newer part, because the server may list the parts in another order next time.
    if (isPart)
      joined.splice(-1, 1, item.createdAt > last.createdAt ? joinParts(item, last) : joinParts(last, item));
    else joined.push(item);
  }
  return joined;
};

/**
 * Defines how the app stores a withdrawal on the device, and how it finds the withdrawal in the server's list.
 * Withdrawals in this list have no ids, so the app uses their creation times instead.
 */
export const withdrawalOrders: OrderKind<Withdrawal, PaymentTransaction> = {
  name: 'withdrawal',
  content: withdrawal,
  needsList: true,
  getId: ({ createdAt }) => createdAt,
  isSame: ({ amount, methodId }, other) => amount === other.amount && methodId === other.methodId,
  // Compares a withdrawal that the app has sent with one in the server's list. A missing amount or method counts as
  // equal. If the app overlooked the withdrawal, the user might send it again.
  isLike: ({ amount, methodId }, item) =>
    (item.amount || amount) === amount && (item.methodId ?? methodId) === methodId,
  readList: async ({ content }) => {
    const { data }: AxiosResponse<ItemList<PaymentTransaction>> = await getWithdrawals(
      { statuses: MADE },
      { waitsForToken: true },
    );
    return {
      entries: joinSplitWithdrawals(content, data.items),
      findOwn: (order, left) => left.filter((item) => withdrawalOrders.isLike(order.content, item)).slice(-1),
      // A withdrawal that isn't listed may still have been made, because the server may list only the newest ones.
      isMissing: () => false,
    };
  },
};

/**
 * Whether the user has already confirmed a withdrawal with this SMS code, in any tab. Refused withdrawals don't count,
 * because the user may type the code again.
 */
export const isCodeSpent = (accountId: string, codeId: string) =>
  readOrders(withdrawalOrders, accountId).some(
    ({ content, told }) => content.codeId === codeId && !(told && getMeaning(told.as).report === 'refused'),
  );
