import { reducer as account, accountProviderActions } from '@/account/provider/slice';
import { watchBalanceChanges } from '@/account/provider/workflows/money';
import { watchFailedRequests } from '@/account/provider/workflows/retry-requests';
import { ApiManager } from '@/api';
import type { Basket, BasketOutcome, OutcomeIdentifier } from '@/api/models/basket';
import type { Bet, NewBetItem, NewBetList } from '@/api/models/bets';
import { refusal } from '@/api/testing/failed-requests';
import { CoreConfiguration, configProviderReducer, globalConfig } from '@/core/config';
import { storageProviderReducer as storage } from '@/core/storage/slice';
import { configureAppStore } from '@/core/store';
import { call, fork, put, takeLatest } from '@/core/store/effects';
import { reducer as languages } from '@/localization/languages/slice';
import { reducer as events, eventsProviderActions } from '@/sports-data/events/store/slice';
import { commonDataProviderActions, reducer as reference } from '@/sports-data/reference/slice';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { reducer } from '../state/slice';
import { basketProviderSaga } from '../workflows/root';

const ANSWER_TIME = 100;
/** Counts the bets of all tests in a file, so that each bet gets a different id. */
let betCount = 0;

const later = <Result>(createResponse: () => Result) =>
  new Promise<Result>((resolve, reject) =>
    setTimeout(() => {
      try {
        resolve(createResponse());
      } catch (error) {
        reject(error);
      }
    }, ANSWER_TIME),
  );

/**
 * Creates the app's store with the bet slip, and a server that updates the slip, the balance and the bets like the real
 * one.
 */
export const startSlip = (...slipOutcomes: BasketOutcome[]) => {
  // Pauses between retries are random. Use the average, so that each run of the tests is the same.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const server = {
    basket: slipOutcomes,
    dependentEventGroups: [] as number[][],
    /** In hundredths of the currency. */
    balance: 1000_00,
    bets: [] as NewBetItem[],
    /** The placed bets in the format of `getBets`, the newest first. */
    history: [] as Pick<Bet, 'bet' | 'timestamp'>[],
    /** Milliseconds by which the server's clock is ahead of the device's. */
    ahead: 0,
    /** Milliseconds after which a new bet appears in the list of bets. */
    behind: 0,
    /** True if the list of bets contains times without milliseconds. */
    wholeSeconds: false,
  };

  const takeBet = ({ items }: NewBetList) => {
    const staked = items.filter(({ bet }) => bet > 0);
    const ids = staked.flatMap(({ outcomes }) => outcomes.map((one) => 'outcomeId' in one && one.outcomeId));
    if (!ids.every((id) => server.basket.some((outcome) => outcome.id === id))) {
      throw refusal('BETS_OUTCOMES_INEQUALITY');
    }
    const timestamp = new Date(Date.now() + server.ahead).toISOString();
    const listed = staked.map(({ outcomes, bet, betType }) => ({
      id: `bet ${++betCount}`,
      bet,
      betType,
      timestamp,
      outcomes: server.basket
        .filter(({ id }) => outcomes.some((one) => 'outcomeId' in one && one.outcomeId === id))
        .map(({ event, probability }) => ({ ...probability, event, coefficient: 2, live: true })),
    }));
    server.history = [...listed, ...server.history];
    server.basket = server.basket.filter(({ id }) => !ids.includes(id));
    server.balance -= staked.reduce((sum, { bet }) => sum + bet, 0);
    server.bets.push(...staked);
  };

  const getHeaders = () => ({ date: new Date(Date.now() + server.ahead).toUTCString() });

  const listBets = () =>
    server.history
      .filter(({ timestamp }) => Date.parse(timestamp) <= Date.now() + server.ahead - server.behind)
      .map((bet) => ({
        ...bet,
        timestamp: server.wholeSeconds ? bet.timestamp.replace(/\.\d+/, '') : bet.timestamp,
      }));

  const readBasket = (): { data: Basket } => ({
    data: structuredClone({
      outcomes: server.basket,
      dependentEventGroups: server.dependentEventGroups,
      constraints: {},
      appliedCouponIds: [],
    }),
  });

  const api = {
    getBasket: jest.fn((_: { accountId?: string }) => later(readBasket)),
    updateBasketOutcomes: jest.fn((request: { outcomeIdentifier: OutcomeIdentifier }) =>
      later(() => {
        const { eventId } = request.outcomeIdentifier;
        const id = String.fromCharCode(eventId);
        if (!server.basket.some((outcome) => outcome.id === id)) {
          server.basket = [...server.basket, basketOutcome(id)];
        }
        return readBasket();
      }),
    ),
    deleteBasketOutcome: jest.fn(({ outcomeId }: { outcomeId: string }) =>
      later(() => {
        server.basket = server.basket.filter(({ id }) => id !== outcomeId);
      }),
    ),
    deleteBasket: jest.fn(() =>
      later(() => {
        server.basket = [];
      }),
    ),
    getBets: jest.fn(() =>
      later(() => ({ data: { items: listBets(), hasMore: false }, headers: getHeaders() })),
    ),
    makeBet: jest.fn(({ newBetList }: { newBetList: NewBetList }) =>
      later(() => {
        takeBet(newBetList);
        return { headers: getHeaders() };
      }),
    ),
    getDefaultAccount: jest.fn(() =>
      later(() => ({ id: 'a', currencyId: 3, balance: server.balance, bonus: 0, reserved: 0 })),
    ),
  };
  jest.spyOn(ApiManager, 'getApi').mockReturnValue(api as never);

  CoreConfiguration.getInstance({ appConfig: globalConfig });
  const store = configureAppStore();
  const slices = {
    configProvider: configProviderReducer,
    languagesProvider: languages,
    accountProvider: account,
    storageProvider: storage,
    commonDataProvider: reference,
    eventsProvider: events,
    basketProvider: reducer,
  };
  for (const [key, slice] of Object.entries(slices)) store.injectReducer(key, slice);
  /** Sets the smallest stake, in hundredths of the currency. */
  const setMinBet = (min_bet: number) => {
    const systemCurrencies = { items: [{ currency: { id: 3, symbol: '₸' }, min_bet }] };
    store.dispatch(
      commonDataProviderActions.setCommonDataEntriesV2({ entries: { systemCurrencies } as never }),
    );
  };
  setMinBet(50_00);
  store.injectSaga('account', function* () {
    yield takeLatest(accountProviderActions.getDefaultAccount, function* () {
      try {
        const defaultAccount = yield* call(api.getDefaultAccount);
        yield put(accountProviderActions.getDefaultAccountSuccess({ defaultAccount }));
      } catch {
        yield put(accountProviderActions.getDefaultAccountError({}));
      }
    });
    yield fork(watchBalanceChanges);
    yield call(watchFailedRequests);
  });
  store.injectSaga('slip', basketProviderSaga);
  const items = ['A', 'B', 'C', 'D'].map((id) => basketOutcome(id).event);
  store.dispatch(eventsProviderActions.eventsLoaded({ resData: { items }, sequence: 1 } as never));

  return { ...store, api, server, takeBet, setMinBet };
};
