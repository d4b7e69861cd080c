import { fireEvent, screen } from '@testing-library/react-native';
import { container } from '@/core/ioc';
import { INavigationServiceTid, NavigationService, ScreensNavDict } from '@/core/navigation';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { UnauthorizedInfo, UnauthorizedScreen } from './UnauthorizedScreen';

const navigate = jest.spyOn(NavigationService.prototype, 'navigate');
const navigation = container.get(INavigationServiceTid);

it('names the private screen, and opens it after the log-in', () => {
  const privateScreenParams = { title: 'my bets', text: 'authorize please', svg: 'MyBets' };
  ScreensNavDict.BalanceHistory = { private: true, privateScreenParams };
  navigation.navigate('BalanceHistory');
  renderInKit(<UnauthorizedScreen />);
  expect(screen.getByText('My bets')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Login' }));
  expect(navigate).toHaveBeenLastCalledWith('Authorization', { type: 'login', loginNavigateType: 'Next' });
});

it('returns to the current screen after the sign-up if only a part of the screen required it', () => {
  renderInKit(<UnauthorizedInfo />);
  expect(screen.getByText('Log in or sign up for full access to the app')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Sign up' }));
  expect(navigate).toHaveBeenLastCalledWith('Authorization', { type: 'sign-up', loginNavigateType: 'Back' });
});
