import { fireEvent, screen } from '@testing-library/react-native';
import { container } from '@/core/ioc';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { DevComponent } from './DevComponent';

const route = { value: { name: 'SportLive' } };
const [navigate, goBack] = [jest.fn(), jest.fn()];
const navigation: NavigationService = Object.create(NavigationService.prototype, {
  currentRoute: { get: () => route.value },
  navigate: { value: navigate },
  goBack: { value: goBack },
});
container.set(INavigationServiceTid, navigation);

it('opens the gallery, and closes it with the next tap', () => {
  renderInKit(<DevComponent />);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('Storybook');
  expect(goBack).not.toHaveBeenCalled();

  route.value = { name: 'Storybook' };
  fireEvent.press(screen.getByRole('button'));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledTimes(1);
});
