import { accountProviderActions } from '@/account/provider/slice';
import {
  selectCreatedWithdrawalError,
  selectIsWithdrawalAnswerLost,
  selectIsWithdrawalCodeLocked,
  selectWithdrawalFormData,
  selectWithdrawalMethodError,
  selectWithdrawModalType,
} from '../state/selectors';
import { balanceProviderActions as actions } from '../state/slice';
import { EBalanceWithdrawModalWindowType as Step } from '../state/vocabulary';
import {
  answerOf,
  defaultAccount,
  methodOf,
  noAnswer,
  refusal,
  startPayments,
} from '../testing/start-payments';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const toCard = methodOf(3931, {
  withdraw_params: [
    { type: 'METHOD_PARAMETER_CARD_NUMBER', name: 'card_number' },
    { type: 'METHOD_PARAMETER_IBAN', name: 'iban' },
  ],
});

const start = () => {
  const payments = startPayments();
  const { store } = payments;
  store.dispatch(actions.fetchWithdrawalMethodsSuccess({ items: [toCard] }));
  const ask = (amount = '1500.50') => {
    store.dispatch(actions.setWithdrawalFormData({ amount, card: '4000123412341234' }));
    store.dispatch(actions.fetchVerificationIdentifier());
  };
  const type = (code = '1234') => {
    store.dispatch(actions.setWithdrawalSmsCode(code));
    store.dispatch(actions.createWithdrawal());
  };
  const look = () => {
    const state = store.getState();
    return {
      step: selectWithdrawModalType(state),
      refused: selectCreatedWithdrawalError(state)?.code,
      isLost: selectIsWithdrawalAnswerLost(state),
      isLocked: selectIsWithdrawalCodeLocked(state),
    };
  };
  return { ...payments, ask, type, look };
};

it('confirms exactly what the code was asked for, once, however often it is pressed', async () => {
  const { store, server, withdrawals, wait, ask, type, look } = start();
  ask();
  ask();
  await wait(100);
  expect(server.createVerificationRequest.mock.calls.map(([{ newVerification }]) => newVerification)).toEqual(
    [
      {
        requestBody:
          '{"amount":150050,"accountId":"a","providerId":5,"methodId":3931,"currencyId":3,"parameters":{"card_number":"4000123412341234"}}',
        type: 'WITHDRAWAL',
        provider: 'SMS_CODE',
      },
    ],
  );
  type();
  type('1235');
  await wait(100);
  type();
  await wait(1999);
  const isAccountRead = () => store.getState().accountProvider.data.defaultAccount.fetchItem.loading;
  expect(isAccountRead()).toBe(false);
  await wait(1);
  expect(isAccountRead()).toBe(true);
  expect(server.createWithdrawalTransaction).toHaveBeenCalledTimes(1);
  expect(withdrawals).toHaveLength(1);
  expect(look()).toEqual({ step: Step.SUCCESS, refused: undefined, isLost: false, isLocked: true });
  expect(selectWithdrawalFormData(store.getState())).toMatchObject({ amount: '', card: '' });

  ask();
  expect(look().isLocked).toBe(false);
});

it('lets a wrong code be typed anew', async () => {
  const { withdrawals, wait, ask, type, look } = start();
  ask();
  await wait(100);
  type('4321');
  await wait(100);
  expect(look()).toMatchObject({ refused: 'INCORRECT_VALIDATION_CODE', isLost: false, isLocked: false });
  type();
  await wait(100);
  expect(withdrawals).toHaveLength(1);
});

it('finds the code that still counts when another is asked for too early, in an app started anew as well', async () => {
  const { store, server, withdrawals, wait, ask, type } = start();
  const askTooEarly = async () => {
    server.createVerificationRequest.mockRejectedValueOnce(answerOf(429, {}));
    ask('1000');
    await wait(100);
    type();
    await wait(100);
  };
  ask('1000');
  await wait(100);
  ask('2000');
  await wait(100);
  await askTooEarly();
  expect(withdrawals).toHaveLength(1);

  ask('1000');
  await wait(100);
  store.dispatch(accountProviderActions.resetUser());
  store.dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount }));
  store.dispatch(actions.fetchWithdrawalMethodsSuccess({ items: [toCard] }));
  store.dispatch(actions.handleChangeWithdrawalMethod(toCard.id));
  await askTooEarly();
  expect(withdrawals).toHaveLength(2);
});

describe('without an answer', () => {
  it.each([
    ['a connection that broke after the withdrawal', true, noAnswer()],
    ['a connection that broke before it', false, noAnswer()],
    ['a proxy that gave up after it', true, answerOf(502, '<html>')],
    ['a server that failed after it', true, answerOf(500, { errors: [{ code: 'SERVER_ERROR' }] })],
  ])('learns from the list what became of the money: %s', async (_name, isMade, error) => {
    const { server, withdrawals, takeWithdrawal, wait, ask, type, look } = start();
    // One of the same kind from before proves nothing.
    takeWithdrawal({ amount: 150_050, methodId: 3931 } as never);
    ask();
    await wait(100);
    server.createWithdrawalTransaction.mockImplementationOnce(async ({ newWithdrawal }) => {
      if (isMade) takeWithdrawal(newWithdrawal);
      throw error;
    });
    server.getWithdrawals.mockRejectedValueOnce(noAnswer());
    type();
    await wait(1000);
    expect(look()).toMatchObject({ isLocked: true });
    type();
    ask();
    await wait(4000);
    expect(server.createWithdrawalTransaction).toHaveBeenCalledTimes(1);
    expect(withdrawals).toHaveLength(isMade ? 2 : 1);
    expect(look()).toMatchObject(
      isMade ? { step: Step.SUCCESS, isLocked: true } : { step: Step.SMS, isLocked: false },
    );
    expect(server.createVerificationRequest).toHaveBeenCalledTimes(isMade ? 1 : 2);
  });

  it('sends nothing while the earlier withdrawals can’t be read', async () => {
    const { server, wait, ask, type, look } = start();
    server.getWithdrawals.mockRejectedValue(noAnswer());
    ask();
    await wait(100);
    type();
    await wait(100);
    expect(look()).toMatchObject({ isLost: true, isLocked: true });
    expect(server.createWithdrawalTransaction).not.toHaveBeenCalled();
  });
});

it.each([
  ['too early', answerOf(429, {}, { 'retry-after': '40' }), Step.SMS, undefined, false],
  ['for nothing', refusal('INVALID_REQUEST'), Step.ERROR, 'INVALID_REQUEST', false],
  ['and lost', noAnswer(), Step.ERROR, undefined, true],
])('keeps no secret of a code that was asked for %s', async (_name, error, step, refused, isLost) => {
  const { store, server, wait, ask, look } = start();
  server.createVerificationRequest.mockRejectedValueOnce(error);
  ask();
  await wait(100);
  expect(look()).toEqual({ step, refused, isLost, isLocked: false });
  expect(JSON.stringify(selectWithdrawalMethodError(store.getState()))).not.toContain('secret');
});

it('forgets a user who logs out, with all answers on their way', async () => {
  const { store, wait, ask, type, look } = start();
  ask();
  await wait(100);
  type();
  store.dispatch(accountProviderActions.resetUser());
  await wait(5000);
  expect(look()).toEqual({ step: Step.OFF, refused: undefined, isLost: false, isLocked: false });
  expect(selectWithdrawalFormData(store.getState()).card).toBe('');
});
