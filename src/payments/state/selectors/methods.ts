import { createSelector } from '@reduxjs/toolkit';
import type { PaymentMethodCurrency } from '@/api/models/payments';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import { groupPaymentMethods } from '../methods';
import { METHODS_FOR_MAPPING_FIELDS, PAYMENT_METHODS } from '../vocabulary';
import { selectData } from './data';

const selectGroups = (state: RootState) => selectData(state).groups.items;
const selectDepositItems = (state: RootState) => selectData(state).payment.methods.items;
const selectWithdrawalItems = (state: RootState) => selectData(state).withdrawal.methods.items;

export const selectPaymentMethods = (state: RootState) => selectData(state).payment.methods;
export const selectWithdrawalMethods = (state: RootState) => selectData(state).withdrawal.methods;
/** @kept Not used by this app, but by other apps that share this code and show all payment methods on one page. */
export const selectPaymentSelectedMethodId = (state: RootState) => selectPaymentMethods(state).selectedId;

export const selectPaymentMethodsFetchItemsError = (state: RootState) =>
  selectPaymentMethods(state).fetchItems.error;
export const selectPaymentMethodsFetchItemsLoading = (state: RootState) =>
  selectPaymentMethods(state).fetchItems.loading;
export const selectWithdrawalMethodsFetchItemsLoading = (state: RootState) =>
  selectWithdrawalMethods(state).fetchItems.loading;
export const selectWithdrawalFetchInfoError = (state: RootState) =>
  selectWithdrawalMethods(state).fetchItems.error;
export const selectPaymentMethodGroupsLoading = (state: RootState) =>
  selectData(state).groups.fetchItems.loading;
export const selectPaymentMethodGroupsError = (state: RootState) => selectData(state).groups.fetchItems.error;

export const selectPaymentMethodsByGroupId = createSelector(
  [selectDepositItems, selectGroups],
  (methods, methodGroups) => groupPaymentMethods({ methods, methodGroups }),
);
export const selectWithdrawalMethodsByGroupId = createSelector(
  [selectWithdrawalItems, selectGroups],
  (methods, methodGroups) => groupPaymentMethods({ methods, methodGroups }),
);
/**
 * @kept Not used by this app, but by other apps that share this code and show how many groups of payment methods there
 * are. Counts the groups, not the methods.
 */
export const selectPaymentMethodsLength = (state: RootState) => selectPaymentMethodsByGroupId(state).length;
/**
 * @kept Not used by this app, but by other apps that share this code and show how many groups of payment methods there
 * are. Counts the groups, not the methods.
 */
export const selectWithdrawalMethodsLength = (state: RootState) =>
  selectWithdrawalMethodsByGroupId(state).length;

export const selectCurrentPaymentMethod = createSelector([selectPaymentMethods], ({ items, selectedId }) =>
  items.find(({ id }) => id === selectedId),
);
export const selectCurrentWithdrawalMethod = createSelector(
  [selectWithdrawalMethods],
  ({ items, selectedId }) => items.find(({ id }) => id === selectedId),
);
/** @kept Not used by this app, but by other apps that share this code and support only bank cards. */
export const selectCurrentMethod = () => PAYMENT_METHODS.CARD;

const toUnits = (limit: PaymentMethodCurrency[keyof PaymentMethodCurrency]) =>
  adjustAmountForFrontend(limit ?? 0);

// A payment method has limits for each currency. Use the limits of the first currency, because it is the currency of
// the account.
export const selectCurrentCurrencyListPaymentMethod = createSelector(
  [selectCurrentPaymentMethod],
  (method) => {
    const { minPayment, maxPayment } = method?.currencyList?.[0] ?? {};
    return { minPayment: toUnits(minPayment), maxPayment: toUnits(maxPayment) };
  },
);
export const selectCurrentCurrencyListWithdrawalMethod = createSelector(
  [selectCurrentWithdrawalMethod],
  (method) => {
    const { minWithdraw, maxWithdraw } = method?.currencyList?.[0] ?? {};
    return { minWithdraw: toUnits(minWithdraw), maxWithdraw: toUnits(maxWithdraw) };
  },
);

/**
 * @kept Not used by this app, but by other apps that share this code and show all fields of a withdrawal on one page.
 */
export const selectCurrentWithdrawalMethodFields = createSelector([selectCurrentWithdrawalMethod], (method) =>
  (method?.withdraw_params ?? []).flatMap(({ type }) => METHODS_FOR_MAPPING_FIELDS[type] ?? []),
);

export const getPaymentMethodId = (_state: RootState, id?: number) => id;
/** Returns the name of the payment method, or its id if the method isn't offered any more. */
export const selectPaymentMethodName = createSelector(
  [selectDepositItems, selectWithdrawalItems, getPaymentMethodId],
  (deposits, withdrawals, id) => [...deposits, ...withdrawals].find((method) => method.id === id)?.name || id,
);

/** The accounts to which the user has withdrawn money before. */
export const getPaymentAccounts = (state: RootState) => selectData(state).payment.accountsByWithdrawMethods;
export const selectPaymentAccountId = (state: RootState) => getPaymentAccounts(state).selectedId;
export const selectPaymentAccountsById = (state: RootState) =>
  getPaymentAccounts(state).entries[selectWithdrawalMethods(state).selectedId ?? Number.NaN] ?? EMPTY_ARRAY;
export const selectCurrentPaymentAccount = createSelector(
  [selectPaymentAccountsById, selectPaymentAccountId],
  (accounts, id) => accounts.find(({ key }) => key === id),
);

/** @kept This name was replaced by `selectPaymentAccountId`, but other apps that share this code still use it. */
export { selectPaymentAccountId as getPaymentAccountsId };
