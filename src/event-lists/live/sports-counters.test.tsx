import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { bindSingle, container, IocProvider } from '@/core/ioc';
import { configureAppStore } from '@/core/store';
import { reducer as counters, sportCountersProviderActions } from '@/sports-data/counters/slice';
import { commonDataProviderActions, reducer as reference } from '@/sports-data/reference/slice';
import { ISportsMenuStoreTid, SportsMenuStore } from '@/sports-data/sport-menu/sports-menu-store';
import { isEqualLiveSportsCounter, selectEmptyMenuReason, useSportsOfMenu } from './sports-counters';

bindSingle(ISportsMenuStoreTid, SportsMenuStore);

it('keeps the visible sport in the menu after its last match has ended, unless no sport has events', () => {
  const { setSportIdLive } = container.get(ISportsMenuStoreTid);
  const store = configureAppStore();
  store.injectReducer('sportCountersProvider', counters);
  store.injectReducer('commonDataProvider', reference);
  const sports = { items: [100, 101, 102].map((id) => ({ id, code: '', name: '' })) };
  store.dispatch(commonDataProviderActions.setCommonDataEntries({ entries: { sports } }));
  const { result, rerender } = renderHook(() => useSportsOfMenu('live'), {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <IocProvider>{children}</IocProvider>
      </Provider>
    ),
  });
  const listedAfter = (...ids: number[]) => {
    const counted = Object.fromEntries(ids.map((id) => [id, { id, count: 1 }]));
    act(() => void store.dispatch(sportCountersProviderActions.liveSportCountersChanged(counted)));
    return result.current.map(({ id }) => id);
  };

  expect(listedAfter(101, 102)).toEqual([101, 102]);
  setSportIdLive('101');
  rerender({});
  expect(listedAfter(102)).toEqual([101, 102]);
  expect(listedAfter(100, 102)).toEqual([100, 101, 102]);
  setSportIdLive('102');
  rerender({});
  expect(listedAfter(100, 102)).toEqual([100, 102]);
  expect(listedAfter()).toEqual([]);
});

it('distinguishes why a menu has no sports: loading, failed or empty', () => {
  const { dispatch, getState, injectReducer } = configureAppStore();
  injectReducer('sportCountersProvider', counters);
  const reasons = [
    sportCountersProviderActions.fetchLiveSportCounters({}),
    sportCountersProviderActions.fetchLiveSportCountersError({ title: 'down' }),
    sportCountersProviderActions.fetchLiveSportCounters({}),
    sportCountersProviderActions.fetchLiveSportCountersSuccess(),
    sportCountersProviderActions.fetchLiveSportCounters({}),
    sportCountersProviderActions.liveSportCountersChanged({ 100: { id: 100, count: 3 } }),
  ].map((action) => {
    dispatch(action);
    return selectEmptyMenuReason(getState(), 'live');
  });
  expect(reasons).toEqual(['loading', 'failed', 'failed', 'empty', 'empty', 'loading']);
});

it('re-renders the tabs of sports if the sports or their order change, but not for other counts', () => {
  const counters = [
    { id: 1, count: 5 },
    { id: 2, count: 1 },
  ];
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 2 }])).toBe(true);
  expect(isEqualLiveSportsCounter(counters, [{ id: 1 }, { id: 3 }])).toBe(false);
  expect(isEqualLiveSportsCounter([], counters)).toBe(false);
});
