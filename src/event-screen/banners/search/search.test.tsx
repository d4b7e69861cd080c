import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/core/store';
import { EventStatus } from '@/core/wire';
import * as live from '@/sports-data/open-event/live-event-container';
import { selectInputEventsSearch } from '@/sports-data/search/selectors';
import { reducer, searchProviderActions, sliceKey } from '@/sports-data/search/slice';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { EventBannerSearch } from './EventBannerSearch';

store.injectReducer(sliceKey, reducer);
store.injectReducer(live.sliceKey, live.reducer);

const getQuery = () => selectInputEventsSearch(store.getState(), 7);
const getTab = () => store.getState().liveEventContainer.layout.currentTabEvent;
const field = () => screen.getByLabelText('Search by outcomes');
const type = (text: string) => fireEvent.changeText(field(), text);
const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(live.eventContainerActions.toggleTabEvent('search'));
  store.dispatch(searchProviderActions.setSearchQuery({ eventId: 7, value: 'goal' }));
  renderInKit(<EventBannerSearch event={{ id: 7, live: true, status: EventStatus.Trading }} />);
});

it('starts with the stored search text, and searches after the user has stopped typing', () => {
  expect(field()).toHaveDisplayValue('goal');
  type('c');
  wait(9);
  type('co');
  wait(9);
  expect(getQuery()).toBe('goal');
  wait(1);
  expect(getQuery()).toBe('co');
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect([getQuery(), field().props.value]).toEqual([undefined, '']);
});

it('deletes the search text when it is unmounted, even if a search is still pending', () => {
  type('corner');
  screen.unmount();
  wait(100);
  expect([getQuery(), getTab()]).toEqual([undefined, 'comment']);
});
