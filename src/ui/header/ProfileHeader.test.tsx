import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/core/navigation';
import { renderInKit } from '../testing/render-in-kit';
import { ProfileHeader } from './ProfileHeader';

const goBack = jest.spyOn(NavigationService.prototype, 'goBack');

it('goes back by arrow, title and cross, or calls the page’s own handler', () => {
  const backHandler = jest.fn();
  renderInKit(<ProfileHeader title="Promotions" canGoBack close />);
  const pressAll = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    fireEvent.press(screen.getByText('Promotions'));
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  };
  pressAll();
  expect(goBack).toHaveBeenCalledTimes(3);
  screen.rerender(<ProfileHeader title="Promotions" canGoBack close backHandler={backHandler} />);
  pressAll();
  expect([goBack.mock.calls.length, backHandler.mock.calls.length]).toEqual([3, 3]);
});
