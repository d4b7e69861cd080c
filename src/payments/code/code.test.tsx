import { act, fireEvent, screen } from '@testing-library/react-native';
import { accountProviderActions, reducer as accountReducer } from '@/account/provider/slice';
import { bindSingle, container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { store } from '@/core/store';
import { IToastNotificationStoreTid, ToastNotificationStore } from '@/ui/overlays/toast';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { selectCreatedWithdrawal } from '../state/selectors';
import { balanceProviderActions as actions, reducer } from '../state/slice';
import { Code } from './Code';
import { CodeTimer } from './CodeTimer';
import { useTellFailures } from './useTellFailures';

bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);
store.injectReducer('accountProvider', accountReducer);
store.injectReducer('balanceProvider', reducer);

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(accountProviderActions.resetUser());
});
afterEach(() => jest.useRealTimers());

const Page = () => {
  useTellFailures();
  return (
    <>
      <Code />
      <CodeTimer />
    </>
  );
};

const type = (place: number, text: string) =>
  fireEvent.changeText(screen.getByLabelText(`Confirmation ${place}`), text);
const getCreated = () => selectCreatedWithdrawal(store.getState());
const refuse = (code: string, status = 400) => {
  const response = { data: { errors: [{ code, title: code }] }, status, statusText: '', headers: {} };
  return { code, title: code, reasons: [], message: '', response };
};
const getToasts = () =>
  container.get(IToastNotificationStoreTid).notificationConfigs.map(({ title }) => title);

it('sends a code once it is whole, takes nothing while it is checked, and tells each refusal once', () => {
  renderInKit(<Page />);
  for (const [place, digit] of ['1', 'a', '2', '3'].entries()) type(place + 1, digit);
  expect(getCreated().codeFate).toBeUndefined();
  type(2, '0');
  expect(getCreated()).toMatchObject({ smsCode: '1023', codeFate: 'checked' });
  type(4, '4');
  expect(screen.getByLabelText('Confirmation 4').props.value).toBe('3');

  act(() => void store.dispatch(actions.createWithdrawalError(refuse('INCORRECT_VALIDATION_CODE'))));
  screen.rerender(<Page />);
  expect(getToasts()).toEqual(['Incorrect code']);
  type(4, '');
  expect(getCreated().fetchInfo.error).toBeNull();
  type(4, '4');
  expect(getCreated().smsCode).toBe('1024');
  act(() => void store.dispatch(actions.createWithdrawalError(refuse('INCORRECT_VALIDATION_CODE'))));
  act(() => void store.dispatch(actions.createWithdrawal()));
  act(() => void store.dispatch(actions.loseWithdrawalAnswer(refuse('SERVER_ERROR', 502))));
  expect(getToasts()).toEqual(['Incorrect code', 'Incorrect code', 'An error occurred']);
});

it('offers another code two minutes after the last one, however long the app was left', () => {
  renderInKit(<Page />);
  const resend = () => fireEvent.press(screen.getByRole('button', { name: 'Resend the code' }));
  expect(screen.getByText('02:00')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('01:59')).toBeOnTheScreen();
  resend();
  expect(getCreated().fetchInfo.loading).toBe(false);

  // No timer runs while the phone is locked.
  jest.setSystemTime(Date.now() + 90_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:28')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(28_000));
  expect(screen.queryByText(/^\d\d:\d\d$/)).toBeNull();
  resend();
  expect(getCreated().fetchInfo.loading).toBe(true);
  expect(screen.getByText('02:00')).toBeOnTheScreen();
});
