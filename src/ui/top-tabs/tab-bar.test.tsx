import { NavigationRouteContext } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { container } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { renderInKit } from '../testing/render-in-kit';
import { TabBar } from './TabBar';

it('reports the choice of a sport as a filter, also when it opens another menu', () => {
  const open = jest.fn();
  const navigate = jest.fn();
  const reportEvent = jest.fn();
  container.set(INavigationServiceTid, { navigate, navigateDynamicRoutes: open } as never);
  container.set(IAppMetricaServiceTid, { reportEvent } as never);
  container.set(IHapticFeedbackServiceTid, { callHapticFeedback: () => {} } as never);
  const tab = { routeName: 'LineTournaments', uniqId: '7', tabProps: { el: { id: '7' } }, host: 'SportLine' };
  renderInKit(
    <NavigationRouteContext.Provider value={{ key: 'a', name: 'SportLive', params: undefined }}>
      <TabBar tabs={[tab as never]} TabItem={({ onPress }) => <Text onPress={onPress}>Tennis</Text>} />
    </NavigationRouteContext.Provider>,
  );
  fireEvent.press(screen.getByText('Tennis'));
  expect(open).toHaveBeenCalledWith('LineTournaments', '7', undefined, 'SportLine');
  expect(reportEvent.mock.calls).toEqual([['FILTER_EVENTS', { currentSport: 'LineTournaments' }]]);
  expect(navigate).not.toHaveBeenCalled();
});
