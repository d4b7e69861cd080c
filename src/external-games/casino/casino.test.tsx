import { screen } from '@testing-library/react-native';
import { container } from '@/core/ioc';
import { ILayoutServiceTid, LayoutService } from '@/core/layout';
import { INavigationServiceTid, NavigationService } from '@/core/navigation';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { CasinoScreen } from './Casino';

container.set(ILayoutServiceTid, new LayoutService());
container.set(INavigationServiceTid, Object.create(NavigationService.prototype));

const mockRoute = { name: '' };
jest.mock('@react-navigation/native', () => ({ useRoute: () => mockRoute }));

it.each([
  ['CasinoTab', 0],
  ['Casino', 1],
])('shows a back button on the separate casino screen, but not in the casino tab: %s', (name, buttons) => {
  mockRoute.name = name;
  renderInKit(<CasinoScreen />);
  expect(screen.queryAllByRole('button', { name: 'Back' })).toHaveLength(buttons);
});
