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
import { selectTopEventChannelStatusType, selectTopEventsCurrentAt } from '@/sports-data/streams/selectors';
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
    useIsFocused: () => mockFocus.isOn,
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
  const load = jest.fn();
  store.injectReducer('configProvider', configProviderReducer);
  store.injectReducer('languagesProvider', languages);
  store.injectReducer('commonDataProvider', reference);
  store.injectReducer('eventsProvider', events);
  store.injectReducer('mainPageProvider', (state, action) => {
    if (actions.refreshMainPage.match(action)) refresh();
    if (actions.fetchInitData.match(action)) load();
    return reducer(state, action);
  });
  const sports = { items: [{ id: 100, code: '', name: '' }] };
  store.dispatch(commonDataProviderActions.setCommonDataEntries({ entries: { sports } }));
  store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode: 'en' }));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { rerender, unmount } = renderHook(useHome, { wrapper });
  const focus = (isOn: boolean) => {
    mockFocus.isOn = isOn;
    rerender(undefined);
  };
  const setStreamStatus = (type: EEventMessageSSEType) =>
    act(() => void store.dispatch(eventsProviderActions.setTopEventsSSEStatus({ type })));
  return { store, refresh, load, focus, setStreamStatus, unmount };
};

it('reloads often while there are no top events or the stream sends nothing, even if no request has failed', () => {
  const { store, refresh, setStreamStatus } = setUp();

  const refreshesAfter = (streamStatus: EEventMessageSSEType, ...items: Event[]) => {
    const resData = { items };
    setStreamStatus(streamStatus);
    act(() => {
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
  const { store, refresh, focus, setStreamStatus } = setUp();
  setStreamStatus('pending');
  expect(refresh).not.toHaveBeenCalled();
  act(() => void store.dispatch(actions.fetchUpcomingEventsError({ title: 'down' })));
  expect(refresh).not.toHaveBeenCalled();
  focus(false);
  focus(true);
  expect(refresh).toHaveBeenCalledTimes(1);
});

it('closes the stream while other pages cover the home page, and loads the events when the user returns', () => {
  const { store, refresh, load, focus, setStreamStatus, unmount } = setUp();
  const pass = (seconds: number) => {
    act(() => jest.advanceTimersByTime(seconds * 1000));
    return selectTopEventChannelStatusType(store.getState());
  };
  setStreamStatus('message');
  load.mockClear();
  focus(false);
  expect(pass(29)).toBe('message');
  focus(true);
  expect(pass(29)).toBe('message');
  expect(load).not.toHaveBeenCalled();

  const hiddenAt = Date.now();
  focus(false);
  expect(pass(30)).toBe('closed');
  // A log-in opens the stream again. Then the device sleeps for an hour, so that the timer is late.
  setStreamStatus('message');
  jest.setSystemTime(Date.now() + 3_600_000);
  expect(pass(30)).toBe('closed');
  expect(selectTopEventsCurrentAt(store.getState())).toBe(hiddenAt);

  refresh.mockClear();
  focus(true);
  expect([load.mock.calls.length, refresh.mock.calls.length]).toEqual([1, 0]);
  focus(false);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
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
