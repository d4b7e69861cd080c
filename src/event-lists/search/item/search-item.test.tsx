import { fireEvent, screen } from '@testing-library/react-native';
import { bindSingle } from '@/core/ioc';
import { NavigationService } from '@/core/navigation';
import { store } from '@/core/store';
import { eventContainerActions, reducer, sliceKey } from '@/sports-data/open-event/live-event-container';
import { createEvent } from '@/sports-data/provider/testing/server';
import { ITournamentStoreTid, TournamentStore } from '@/sports-data/sport-menu/tournament-store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { SearchItem } from './SearchItem';

const navigate = jest.spyOn(NavigationService.prototype, 'navigate');
bindSingle(ITournamentStoreTid, TournamentStore);

it('opens an event on the first tab of its header, even if another tab was selected before', () => {
  store.injectReducer(sliceKey, reducer);
  store.dispatch(eventContainerActions.toggleTabEvent('search'));
  renderInKit(<SearchItem item={createEvent({ id: 7 })} />);
  fireEvent.press(screen.getByRole('link'));
  expect(navigate).toHaveBeenCalledWith('HomeLiveEvent', { eventId: 7 });
  expect(store.getState()[sliceKey].layout.currentTabEvent).toBe('live');
});
