import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { bindSingle, container, IocProvider } from '@/core/ioc';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { configureAppStore } from '@/core/store';
import { HotProbabilityMarketType } from '@/core/wire';
import {
  ILineEventStoreTid,
  ILiveEventStoreTid,
  LineEventStore,
  LiveEventStore,
} from '@/sports-data/open-event/event-stores';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { headerSportsMenuContainerActions, reducer } from '@/sports-data/sport-menu/slice';
import { useEventCardProps } from './useEventCardProps';

const navigate = jest.fn();
let params = {};
const navigation: NavigationService = Object.create(NavigationService.prototype, {
  navigate: { value: navigate },
  params: { get: () => params },
});
container.bind(INavigationServiceTid).toConstantValue(navigation);
bindSingle(ILiveEventStoreTid, LiveEventStore);
bindSingle(ILineEventStoreTid, LineEventStore);

const setUp = (owner: EPageEvent, shownSportId?: number) => {
  const store = configureAppStore();
  store.injectReducer('headerSportsMenuContainer', reducer);
  const hook = renderHook(
    (props: { shownSportId?: number }) => useEventCardProps(owner, 101, props.shownSportId),
    {
      initialProps: { shownSportId },
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <IocProvider>{children}</IocProvider>
        </Provider>
      ),
    },
  );
  return { ...hook, dispatch: store.dispatch };
};

const { MainPageEvent, SportPageLiveEvent, SportPageLineEvent, SportPageFavoriteEvents } = EPageEvent;

it.each([
  [MainPageEvent, true, {}, 'HomeLiveEvent', 'live'],
  [MainPageEvent, false, {}, 'HomeLineEvent', 'line'],
  [SportPageLiveEvent, true, {}, 'LiveEvent', 'live'],
  [SportPageLineEvent, true, {}, 'LineEvent', 'line'],
  [SportPageLineEvent, true, { isSearch: true }, 'HomeLineEvent', 'line'],
  [SportPageFavoriteEvents, true, {}, 'LiveEvent', 'live'],
  [SportPageFavoriteEvents, false, {}, 'LineEvent', 'line'],
])('opens an event of %s (live: %s, %j) on %s', (owner, isLive, routeParams, route, store) => {
  params = routeParams;
  const stores = { live: container.get(ILiveEventStoreTid), line: container.get(ILineEventStoreTid) };
  stores.live.setEventId(1);
  stores.line.setEventId(1);
  setUp(owner).result.current.onPressCell(7, isLive);
  expect(navigate).toHaveBeenLastCalledWith(route);
  expect([stores.live.eventId, stores.line.eventId]).toEqual(store === 'live' ? [7, 1] : [1, 7]);
});

it('leaves the column of a list that is drawn ahead, until its sport is the shown one', () => {
  const { result, rerender, dispatch } = setUp(SportPageLiveEvent, 100);
  const cells = () => result.current.eventCardData.length;
  const mainOutcomeType = HotProbabilityMarketType.Total;
  act(
    () =>
      void dispatch(headerSportsMenuContainerActions.setCurrentOutcomeTab({ mainOutcomeType, isLive: true })),
  );
  expect(cells()).toBe(3);
  rerender({ shownSportId: 101 });
  expect(cells()).toBe(2);
});
