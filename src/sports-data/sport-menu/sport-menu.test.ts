import { configureAppStore } from '@/core/store';
import { getSelectedOutcomesGroupId, selectCurrentOutcomeTab } from './selectors';
import { headerSportsMenuContainerActions as actions, reducer, sliceKey } from './slice';

it('stores separate tabs for live and upcoming events, and a market group for each event', () => {
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  store.dispatch(actions.setCurrentOutcomeTab({ mainOutcomeType: 'TOTAL', isLive: true }));
  store.dispatch(actions.setCurrentOutcomeTab({ mainOutcomeType: 'HANDICAP' }));
  const marketGroup = { id: 5, name: 'Goals', categories: [] };
  for (const eventId of [1, 2]) store.dispatch(actions.setSelectedOutcomesGroup({ eventId, marketGroup }));
  store.dispatch(actions.setSelectedOutcomesGroup({ eventId: 1, marketGroup: null }));

  const state = store.getState();
  const tabs = [true, false].map((isLive) => selectCurrentOutcomeTab(state, { isLive }));
  expect(tabs).toEqual(['TOTAL', 'HANDICAP']);
  expect([1, 2, 3].map((id) => getSelectedOutcomesGroupId(state, id))).toEqual([undefined, 5, undefined]);
});
