import type { ErrorPayload } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type { PaymentAccount, PaymentMethodGroup, PaymentMethodItem } from '@/api/models/payments';
import type { PayloadAction } from '@/core/store';
import { groupPaymentMethods } from '../methods';
import type { BalanceState, Methods } from '../state';
import { end, start } from './requests';

type Answer<Item> = PayloadAction<ItemList<Item>>;
type Failure = PayloadAction<ErrorPayload>;

/** Methods come anew with each token. What the user has chosen stays chosen as long as it is offered. */
const replaceMethods = (methods: Methods, items: PaymentMethodItem[], otherwise?: number) => {
  methods.items = items;
  if (!items.some(({ id }) => id === methods.selectedId)) methods.selectedId = otherwise;
  end(methods.fetchItems);
};

const findFirstGrouped = ({ data }: BalanceState, methods: PaymentMethodItem[]) =>
  groupPaymentMethods({ methods, methodGroups: data.groups.items })[0]?.methods[0]?.id;

/** What money can come and go by. */
export const catalogueReducers = {
  fetchPaymentMethodGroups: ({ data }: BalanceState) => start(data.groups.fetchItems),
  fetchPaymentMethodGroupsSuccess: (
    { data: { groups } }: BalanceState,
    { payload }: Answer<PaymentMethodGroup>,
  ) => {
    groups.items = payload.items;
    end(groups.fetchItems);
  },
  fetchPaymentMethodGroupsError: ({ data }: BalanceState, { payload }: Failure) =>
    end(data.groups.fetchItems, payload),

  fetchPaymentMethods: ({ data }: BalanceState, _: PayloadAction<object>) =>
    start(data.payment.methods.fetchItems),
  fetchPaymentMethodsSuccess: (state: BalanceState, { payload: { items } }: Answer<PaymentMethodItem>) =>
    replaceMethods(state.data.payment.methods, items, findFirstGrouped(state, items) ?? items[0]?.id),
  fetchPaymentMethodsError: ({ data }: BalanceState, { payload }: Failure) =>
    end(data.payment.methods.fetchItems, payload),
  handleChangePaymentMethod: ({ data }: BalanceState, { payload }: PayloadAction<number>) => {
    data.payment.methods.selectedId = payload;
  },

  fetchWithdrawalMethods: ({ data }: BalanceState, _: PayloadAction<object>) =>
    start(data.withdrawal.methods.fetchItems),
  fetchWithdrawalMethodsSuccess: (state: BalanceState, { payload: { items } }: Answer<PaymentMethodItem>) =>
    replaceMethods(state.data.withdrawal.methods, items, findFirstGrouped(state, items)),
  fetchWithdrawalMethodsError: ({ data }: BalanceState, { payload }: Failure) =>
    end(data.withdrawal.methods.fetchItems, payload),
  handleChangeWithdrawalMethod: ({ data }: BalanceState, { payload }: PayloadAction<number>) => {
    data.withdrawal.methods.selectedId = payload;
  },

  fetchPaymentAccounts: ({ data }: BalanceState) => start(data.payment.accountsByWithdrawMethods.fetchItems),
  fetchPaymentAccountsSuccess: (
    { data: { payment } }: BalanceState,
    { payload }: PayloadAction<{ resData: ItemList<PaymentAccount>; methodId: number }>,
  ) => {
    payment.accountsByWithdrawMethods.entries[payload.methodId] = payload.resData.items;
    end(payment.accountsByWithdrawMethods.fetchItems);
  },
  fetchPaymentAccountsError: ({ data }: BalanceState, { payload }: Failure) =>
    end(data.payment.accountsByWithdrawMethods.fetchItems, payload),
  handleChangePaymentAccount: ({ data }: BalanceState, { payload }: PayloadAction<string>) => {
    data.payment.accountsByWithdrawMethods.selectedId = payload;
  },
};
