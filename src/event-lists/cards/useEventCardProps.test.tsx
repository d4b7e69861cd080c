import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { container, IocProvider } from '@/core/ioc';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { configureAppStore } from '@/core/store';
import { HotProbabilityMarketType } from '@/core/wire';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { headerSportsMenuContainerActions, reducer } from '@/sports-data/sport-menu/slice';
import { isEqualLiveSportId, useEventCardProps } from './useEventCardProps';

const navigate = jest.fn();
let params = {};
const navigation: NavigationService = Object.create(NavigationService.prototype, {
  navigate: { value: navigate },
  params: { get: () => params },
});
container.set(INavigationServiceTid, navigation);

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
  [MainPageEvent, true, {}, 'HomeLiveEvent'],
  [MainPageEvent, false, {}, 'HomeLineEvent'],
  [SportPageLiveEvent, true, {}, 'LiveEvent'],
  [SportPageLineEvent, true, {}, 'LineEvent'],
  [SportPageLineEvent, true, { isSearch: true }, 'HomeLineEvent'],
  [SportPageFavoriteEvents, true, {}, 'LiveEvent'],
  [SportPageFavoriteEvents, false, {}, 'LineEvent'],
])(
  'opens an event from the list %s (live: %s, route parameters: %j) on the screen %s',
  (owner, isLive, routeParams, route) => {
    params = routeParams;
    setUp(owner).result.current.onPressCell(7, isLive);
    expect(navigate).toHaveBeenLastCalledWith(route, { eventId: 7 });
  },
);

it('changes the market of a hidden list only when its sport becomes visible', () => {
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

it('re-renders only the visible list for a new market tab', () => {
  const { Total, Handicap } = HotProbabilityMarketType;
  expect(isEqualLiveSportId(Total, Handicap, 1, 2)).toBe(true);
  expect(isEqualLiveSportId(Total, Handicap, 1, 1)).toBe(false);
  expect(isEqualLiveSportId(Total, Handicap)).toBe(false);
});
