import type { AxiosResponse } from 'axios';
import type { OrderKind } from '@/account/orders/order';
import { readOrders } from '@/account/orders/sent-orders';
import type { ItemList } from '@/api/models/lists';
import type { PaymentTransaction } from '@/api/models/payments';
import { number, record, type TypeOf, text } from '@/api/records';
import { PaymentStatus } from '@/core/wire';
import { getWithdrawals } from './histories';

/** What of a withdrawal may be kept on the device: its parameters hold the number of a card. */
const withdrawal = record({
  methodId: number,
  /** In hundredths of the currency. */
  amount: number,
  /** Of the code that went with it. */
  codeId: text,
});
export type Withdrawal = TypeOf<typeof withdrawal>;

/** After any other the money is back on the account. */
const MADE = [PaymentStatus.New, PaymentStatus.InProgress, PaymentStatus.Success];

/** The server gives withdrawals no ids: several may have the same time, or none that can be read. */
export const withdrawalOrders: OrderKind<Withdrawal, PaymentTransaction> = {
  name: 'withdrawal',
  content: withdrawal,
  needsList: true,
  getId: ({ createdAt }) => createdAt,
  isSame: ({ amount, methodId }, other) => amount === other.amount && methodId === other.methodId,
  // What can't be read may be the same: nobody shall take money out twice for it.
  isLike: ({ amount, methodId }, item) =>
    (item.amount || amount) === amount && (item.methodId ?? methodId) === methodId,
  readList: async () => {
    const { data }: AxiosResponse<ItemList<PaymentTransaction>> = await getWithdrawals(
      { statuses: MADE },
      { waitsForToken: true },
    );
    return {
      entries: data.items,
      findOwn: ({ content }, left) => left.filter((item) => withdrawalOrders.isLike(content, item)).slice(-1),
    };
  },
};

/** Each code leaves once, from whichever tab. Only a refusal gives it back: another try at the code needs it. */
export const isCodeSpent = (accountId: string, codeId: string) =>
  readOrders(withdrawalOrders, accountId).some(
    ({ content, told }) => content.codeId === codeId && told?.as !== 'refused' && told?.as !== 'unsent',
  );
