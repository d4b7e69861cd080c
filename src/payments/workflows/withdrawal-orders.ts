import type { AxiosResponse } from 'axios';
import type { OrderKind } from '@/account/orders/order';
import { readOrders } from '@/account/orders/sent-orders';
import type { ItemList } from '@/api/models/lists';
import type { NewWithdrawal, PaymentTransaction } from '@/api/models/payments';
import { getWithdrawals } from './histories';

/** What of a withdrawal may be kept on the device: its parameters hold the number of a card. */
export interface Withdrawal extends Pick<NewWithdrawal, 'methodId' | 'amount'> {
  /** Of the code that went with it. */
  codeId: string;
}

/** What can't be read may be the same: nobody shall take money out twice for it. */
export const isOfKind =
  ({ amount, methodId }: Pick<Withdrawal, 'amount' | 'methodId'>) =>
  (item: Pick<PaymentTransaction, 'amount' | 'methodId'>) =>
    (item.amount || amount) === amount && (item.methodId ?? methodId) === methodId;

/** The server gives withdrawals no ids: several may have the same time, or none that can be read. */
export const withdrawalOrders: OrderKind<Withdrawal, PaymentTransaction> = {
  name: 'withdrawal',
  needsList: true,
  getId: ({ createdAt }) => createdAt,
  readList: async () => {
    const { data }: AxiosResponse<ItemList<PaymentTransaction>> = await getWithdrawals(
      {},
      { waitsForToken: true },
    );
    return {
      entries: data.items,
      findOwn: ({ content }, left) => left.filter(isOfKind(content)).slice(-1),
    };
  },
};

/** Each code leaves once, from whichever tab. Only a refusal gives it back: another try at the code needs it. */
export const isCodeSpent = (accountId: string, codeId: string) =>
  readOrders<Withdrawal>(withdrawalOrders, accountId).some(({ content, told }) => {
    const fate = told?.as === 'missing' ? told.insteadOf : told?.as;
    return content.codeId === codeId && fate !== 'refused' && fate !== 'unsent';
  });
