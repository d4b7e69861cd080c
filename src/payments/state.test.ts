import type { UnknownAction } from '@reduxjs/toolkit';
import { accountProviderActions } from '@/account/provider/slice';
import { configureAppStore } from '@/core/store';
import {
  selectCurrentCurrencyListPaymentMethod,
  selectCurrentPaymentMethod,
  selectCurrentWithdrawalMethod,
  selectIsBankCardNumberValid,
  selectOriginUrl,
  selectPaymentMethodName,
  selectPaymentMethodsByGroupId,
  selectWithdrawalHistory,
  selectWithdrawalSmsCode,
} from './state/selectors';
import { balanceProviderActions as actions, reducer, sliceKey } from './state/slice';
import { initialState } from './state/state';
import { REG_PHONE_NUMBER } from './state/vocabulary';
import { methodOf } from './testing/start-payments';

const stateAfter = (...happened: UnknownAction[]) => {
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  for (const action of happened) store.dispatch(action);
  return store.getState();
};

const groups = actions.fetchPaymentMethodGroupsSuccess({
  items: [2, 1, 3].map((id) => ({ id, name: `Group ${id}` })),
});
const items = [
  methodOf(11, { group_id: 1 }),
  methodOf(21, { group_id: 2, enabled: false }),
  methodOf(22, { group_id: 2 }),
  methodOf(31, { group_id: 3, enabled: false }),
  methodOf(91, { group_id: 9 }),
];
const deposits = actions.fetchPaymentMethodsSuccess({ items });
const withdrawals = actions.fetchWithdrawalMethodsSuccess({ items });
const chooseDeposit = actions.handleChangePaymentMethod;
const chooseWithdrawal = actions.handleChangeWithdrawalMethod;

it('groups payment methods in the server’s order', () => {
  const grouped = selectPaymentMethodsByGroupId(stateAfter(deposits, groups));
  expect(grouped.map(({ id, methods }) => [id, ...methods.map((method) => method.id)])).toEqual([
    [2, 22],
    [1, 11],
  ]);
});

it.each([
  ['the first method of the first group', [groups, deposits, withdrawals], [22, 22]],
  ['the first deposit method while there are no groups', [deposits, withdrawals], [11, undefined]],
  [
    'the method that the user has chosen',
    [groups, deposits, withdrawals, chooseDeposit(11), chooseWithdrawal(11), deposits, withdrawals],
    [11, 11],
  ],
  [
    'another method when the chosen one isn’t offered any more',
    [groups, deposits, withdrawals, chooseDeposit(5), chooseWithdrawal(5), deposits, withdrawals],
    [22, 22],
  ],
])('selects %s', (_name, happened, chosen) => {
  const state = stateAfter(...happened);
  expect([selectCurrentPaymentMethod(state)?.id, selectCurrentWithdrawalMethod(state)?.id]).toEqual(chosen);
});

it('returns limits in units, names by id, and codes with four digits', () => {
  const limited = methodOf(1, { currencyList: [{ minPayment: 50_050 }, { minPayment: 1, maxPayment: 1 }] });
  const state = stateAfter(
    actions.fetchPaymentMethodsSuccess({ items: [limited] }),
    actions.fetchWithdrawalMethodsSuccess({ items: [methodOf(2, { name: '' })] }),
    actions.setWithdrawalSmsCode('7'),
  );
  expect(selectCurrentCurrencyListPaymentMethod(state)).toEqual({ minPayment: 500.5, maxPayment: 0 });
  expect([1, 2, 3].map((id) => selectPaymentMethodName(state, id))).toEqual(['Method 1', 2, 3]);
  expect([selectWithdrawalSmsCode(state), selectWithdrawalSmsCode(stateAfter())]).toEqual(['0007', '']);
});

it.each([
  ['4000123412341234', false],
  ['400012341234123', true],
  ['', true],
])('reports the card number "%s" as invalid: %s', (card, isUnusable) => {
  const withdraw_params = [{ type: 'METHOD_PARAMETER_CARD_NUMBER', name: 'card' } as const];
  const method = methodOf(1, { withdraw_params });
  const choose = [groups, actions.fetchWithdrawalMethodsSuccess({ items: [method] })];
  const state = stateAfter(...choose, actions.setWithdrawalFormData({ card }));
  expect(selectIsBankCardNumberValid(state)).toBe(isUnusable);
});

it('never lists finished withdrawals under "Processing"', () => {
  const item = { amount: 150_050, methodId: 1, createdAt: '' };
  const finished = actions.fetchWithdrawals({ statuses: ['SUCCESS'] });
  const answered = [finished, actions.fetchWithdrawalsSuccess({ items: [item] })];
  const listedAfter = (...happened: UnknownAction[]) =>
    selectWithdrawalHistory(stateAfter(...happened)).items;
  expect(listedAfter(...answered, finished)).toEqual([{ ...item, amount: 1500.5 }]);
  expect(listedAfter(...answered, actions.fetchWithdrawals({ statuses: ['IN_PROGRESS'] }))).toEqual([]);
});

it('deletes everything after a log-out except the return address of payment pages', () => {
  const state = stateAfter(
    actions.setOriginUrl({ url: 'https://app.test' }),
    groups,
    deposits,
    actions.setWithdrawalFormData({ card: '4000123412341234' }),
    accountProviderActions.resetUser(),
  );
  expect(selectOriginUrl(state)).toBe('https://app.test');
  expect(reducer(state.balanceProvider, actions.setOriginUrl({ url: '' }))).toEqual(initialState);
});

it.each([
  ['+7 701 123-45-67', true],
  ['87011234567', true],
  ['+7(7011234567', true],
  ['7011234', false],
  ['+7 701 123-45-67 89 0', false],
])('decides whether "%s" is a valid phone number: %s', (text, isNumber) => {
  expect(REG_PHONE_NUMBER.test(text)).toBe(isNumber);
});
