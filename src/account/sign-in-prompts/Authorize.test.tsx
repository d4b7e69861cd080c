import { fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/core/navigation';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { Authorize } from './Authorize';

const navigate = jest.spyOn(NavigationService.prototype, 'navigate');

it.each([
  ['Log in', 'login'],
  ['Sign up', 'sign-up'],
])('"%s" closes the panel and opens a sign-in page that later returns to this screen', (name, type) => {
  const closePanel = jest.fn();
  renderInKit(<Authorize closePanel={closePanel} />);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(navigate).toHaveBeenLastCalledWith('Authorization', { type, loginNavigateType: 'Back' });
  expect(closePanel).toHaveBeenCalledTimes(1);
});
