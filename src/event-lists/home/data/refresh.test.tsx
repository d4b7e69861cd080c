import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import type { Event } from '@/api/models/events';
import type { EEventMessageSSEType } from '@/api/streams';
import { configProviderReducer } from '@/core/config';
import { configureAppStore } from '@/core/store';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import { reportReturn } from '@/platform/app-return';
import { reducer as events, eventsProviderActions } from '@/sports-data/events/store/slice';
import { createEvent } from '@/sports-data/provider/testing/server';
import { commonDataProviderActions, reducer as reference } from '@/sports-data/reference/slice';
import { useMainPageFetchData, useMainPageProvider } from './';
import { mainPageProviderActions as actions, reducer } from './slice';

const mockFocus = { isOn: true };
jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return {
    useFocusEffect: (effect: () => void) => {
      const { isOn } = mockFocus;
      useEffect(() => (isOn ? effect() : undefined), [effect, isOn]);
    },
  };
});

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => jest.useRealTimers());

const setUp = (useHome = useMainPageFetchData) => {
  const store = configureAppStore();
  const refresh = jest.fn();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('commonDataProvider', reference);
  store.injectReducer('eventsProvider', events);
  store.injectReducer('mainPageProvider', (state, action) => {
    if (actions.refreshMainPage.match(action)) refresh();
    return reducer(state, action);
  });
  const sports = { items: [{ id: 100, code: '', name: '' }] };
  store.dispatch(commonDataProviderActions.setCommonDataEntries({ entries: { sports } }));
  store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode: 'en' }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { rerender } = renderHook(useHome, { wrapper });
  const focus = (isOn: boolean) => {
    mockFocus.isOn = isOn;
    rerender(undefined);
  };
  return { store, refresh, focus };
};

it('reloads often while there are no top events or the stream sends nothing, even if no request has failed', () => {
  const { store, refresh } = setUp();

  const refreshesAfter = (type: EEventMessageSSEType, ...items: Event[]) => {
    const resData = { items };
    act(() => {
      store.dispatch(eventsProviderActions.setTopEventsSSEStatus({ type }));
      store.dispatch(eventsProviderActions.fetchEventsSuccess({ resData, sequence: 1 }));
      store.dispatch(
        actions.fetchUpcomingEventsSuccess({
          reqData: {},
          resData,
          responseInfo: { headers: {}, requestedAt: Date.now() },
        }),
      );
    });
    refresh.mockClear();
    act(() => jest.advanceTimersByTime(10_000));
    return refresh.mock.calls.length;
  };
  const event = createEvent({ id: 1, top: true });
  expect(refreshesAfter('message')).toBe(2);
  expect(refreshesAfter('open', event)).toBe(2);
  expect(refreshesAfter('message', event)).toBe(0);
  // The stream of live updates doesn't add new matches when others end. The app must therefore keep reloading the list,
  // even while the stream is open.
  act(() => jest.advanceTimersByTime(20_000));
  expect(refresh).toHaveBeenCalledTimes(1);
});

it('reloads immediately when the user returns to a page that has failed to load', () => {
  const { store, refresh, focus } = setUp();
  expect(refresh).not.toHaveBeenCalled();
  act(() => void store.dispatch(actions.fetchUpcomingEventsError({ title: 'down' })));
  expect(refresh).not.toHaveBeenCalled();
  focus(false);
  focus(true);
  expect(refresh).toHaveBeenCalledTimes(1);
});

it('repeats the first request for events when a lost connection is back, but not because the server is slow', () => {
  const getEvents = jest.fn(() => new Promise(() => {}));
  const getBanners = jest.fn(() => new Promise(() => {}));
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getEvents, getBanners } as never);
  setUp(() => {
    useMainPageProvider();
    useMainPageFetchData();
  });
  act(() => jest.advanceTimersByTime(20_000));
  expect(getEvents).toHaveBeenCalledTimes(1);
  act(() => reportReturn({ cause: 'offline', since: Date.now() }));
  expect(getEvents).toHaveBeenCalledTimes(2);
  act(() => jest.advanceTimersByTime(20_000));
  expect(getEvents).toHaveBeenCalledTimes(2);
});
