import axios, { AxiosError } from 'axios';
import { reducer as account, accountProviderActions } from '@/account/provider/slice';
import { addTimeLimit } from '@/api/http/time-limit';
import { ApiBuilder, CoreConfiguration } from '@/core/config';
import { bindSingle, container } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { store } from '@/core/store';
import { reducer as languages } from '@/localization/languages/slice';
import { reducer as reference } from '@/sports-data/reference/slice';
import { IToastNotificationStoreTid, ToastNotificationStore } from '@/ui/overlays/toast';
import '@/ui/testing/render-in-kit';
import { makeQuickBet } from './make-quick-bet';

jest.mock('@/platform/quick-bet-timeout', () => jest.requireActual('@/platform/quick-bet-timeout/index.web'));

bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);
store.injectReducer('accountProvider', account);
store.injectReducer('commonDataProvider', reference);
store.injectReducer('languagesProvider', languages);
const defaultAccount = { id: 'a', currencyId: 3, balance: 0, bonus: 0, reserved: 0 };
store.dispatch(accountProviderActions.getDefaultAccountSuccess({ defaultAccount }));

/** The methods of all requests that have reached the server, including those that the browser has repeated. */
const arrivals: (string | undefined)[] = [];

/** Simulates Chrome with a dead HTTP/2 connection: after fifteen seconds, it repeats requests that haven't ended. */
const client = axios.create({
  adapter: (config) =>
    new Promise((_resolve, reject) => {
      const arrive = () => arrivals.push(config.method);
      arrive();
      const repetition = setTimeout(arrive, 15_000);
      setTimeout(() => {
        clearTimeout(repetition);
        reject(new AxiosError('', AxiosError.ECONNABORTED, config, {}));
      }, config.timeout);
    }),
});
addTimeLimit(client);
CoreConfiguration.init({ apiBuilder: ApiBuilder.create(client, '/api') });

it('ends a quick bet before the browser repeats it, but not while a slow server may respond', async () => {
  jest.useFakeTimers();
  // Many requests without a response extend the timeouts of others, but mustn't extend this one.
  for (let count = 0; count < 12; count++) client.get('/events').catch(() => {});
  const outcome = {
    coefficient: 1.85,
    outcomeCompositeId: { eventId: 1, live: true, outcomeTypeId: 2, parameters: [] },
  };
  void makeQuickBet(outcome, 50, 'NEVER', 'Total');
  const getTitle = () => container.get(IToastNotificationStoreTid).notificationConfigs.at(-1)?.title;
  await jest.advanceTimersByTimeAsync(13_000);
  expect(getTitle()).toBe('Your bet is being placed');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getTitle()).toBe("We don't know yet whether your bet was placed");
  expect(arrivals.filter((method) => method === 'post')).toHaveLength(1);
  jest.useRealTimers();
});
