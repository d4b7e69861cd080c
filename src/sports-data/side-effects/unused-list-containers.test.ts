import type { Tournament } from '@/api/models/tournaments';
import { configureAppStore } from '@/core/store';
import { createEvent } from '../provider/testing/server';
import * as homePage from '../unused-list-containers/home-page-container';
import * as lineTournaments from '../unused-list-containers/line-tournaments-container';
import { eventsProviderSideEffects } from '.';

const FOOTBALL = 100;
const store = configureAppStore();
store.injectReducer(lineTournaments.sliceKey, lineTournaments.reducer);
store.injectReducer(homePage.sliceKey, homePage.reducer);

it('lists tournaments by name, and shows only top tournaments after the filter has loaded', () => {
  const names = { 1: 'Cup', 2: 'Big league', 3: 'Another' };
  const items = Object.entries(names).map(([id, name]) => ({ id: Number(id), name, top: name !== 'Cup' }));
  const { onSuccess, onError } = eventsProviderSideEffects.lineTournaments;
  const finishFetch = () =>
    store.dispatch(onSuccess({ reqData: { sportId: FOOTBALL }, resData: { items: items as Tournament[] } }));
  const pressTop = () => store.dispatch(lineTournaments.actions.toggleFilterIsTop());
  const list = () => store.getState().lineTournamentsContainer.tournamentsIdsBySport[FOOTBALL];

  finishFetch();
  expect(list()).toEqual([3, 2, 1]);
  pressTop();
  pressTop();
  expect(list()).toBeUndefined();
  finishFetch();
  expect(list()).toEqual([3, 2]);
  pressTop();
  store.dispatch(onError({ title: 'down' }));
  pressTop();
  finishFetch();
  expect(list()).toEqual([3, 2]);
});

it('selects the first sport with top events, and keeps it when no events are left', () => {
  const { onSuccess } = eventsProviderSideEffects.topEvents;
  const inSport = (id: number, sportId: number) =>
    createEvent({ id, tournament: { ...createEvent().tournament, sportId } });
  store.dispatch(onSuccess({ resData: { items: [inSport(1, 5), inSport(2, 2), inSport(3, 5)] } }));
  const { topEvents } = store.getState().homePageContainer;
  expect([topEvents.currentSportId, topEvents.eventsIdsBySport]).toEqual([2, { 2: [2], 5: [1, 3] }]);
  store.dispatch(onSuccess({ resData: { items: [] } }));
  expect(store.getState().homePageContainer.topEvents).toMatchObject({
    currentSportId: 2,
    eventsIdsBySport: {},
  });
});
