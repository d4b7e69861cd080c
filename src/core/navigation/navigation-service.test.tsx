import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type ParamListBase, useNavigationContainerRef } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { AppMetricaService } from '@/core/analytics';
import { ReduxService } from '@/core/store/redux-service';
import { NavigationService } from './navigation-service';
import { ScreensNavDict } from './screen-access';
import type { ScreenName } from './screen-params';
import { isUserSignedInSlot } from './user-slot';

const Root = createStackNavigator();
const Tab = createBottomTabNavigator();
const Home = createStackNavigator();
const Sport = createStackNavigator();

const Empty = () => null;
const HomeStack = () => (
  <Home.Navigator>
    {['Home', 'HomeLiveEvent', 'Storybook', 'RateAppThanks'].map((name) => (
      <Home.Screen key={name} name={name} component={Empty} />
    ))}
  </Home.Navigator>
);
const SportStack = () => (
  <Sport.Navigator>
    {['SportLive', 'LiveTables7'].map((name) => (
      <Sport.Screen key={name} name={name} component={Empty} />
    ))}
  </Sport.Navigator>
);
const Main = () => (
  <Tab.Navigator>
    <Tab.Screen name="HomeTab" component={HomeStack} />
    <Tab.Screen name="SportTab" component={SportStack} />
  </Tab.Navigator>
);

const App = ({ service }: { service: NavigationService }) => {
  const container = useNavigationContainerRef<ParamListBase>();
  return (
    <NavigationContainer
      ref={container}
      onReady={() => service.init(container)}
      onStateChange={service.emitNavigationStateChange}
    >
      <Root.Navigator>
        {['Main', 'Profile', 'Unauthorized', 'Authorization', 'RateAppThanks'].map((name) => (
          <Root.Screen key={name} name={name} component={name === 'Main' ? Main : Empty} />
        ))}
      </Root.Navigator>
    </NavigationContainer>
  );
};

const start = () => {
  const analytics = new AppMetricaService();
  const report = jest.spyOn(analytics, 'reportEvent');
  const service = new NavigationService(new ReduxService(), analytics);
  render(<App service={service} />);

  const visit = (...screens: ScreenName[]) => {
    for (const screen of screens) act(() => service.navigate(screen));
  };
  /**
   * Goes back until no earlier screen is left. Returns the names of the visited screens, starting with the current one.
   */
  const leave = () => {
    const met = [service.currentRoute?.name];
    while (service.canGoBack) {
      act(() => service.goBack());
      met.push(service.currentRoute?.name);
    }
    return met;
  };
  return { service, report, visit, leave };
};

describe('opening a screen by its name', () => {
  it('returns to a screen that is open below others in its tab', () => {
    const { service, visit, leave } = start();
    visit('HomeLiveEvent');
    expect(service.isEventRoute).toBe(true);
    act(() => service.navigate('HomeTab', { screen: 'Home' }));
    expect(service.isEventRoute).toBe(false);
    expect(leave()).toEqual(['Home']);
  });

  it("doesn't open a second copy of a screen", () => {
    const { visit, leave } = start();
    visit('Profile', 'Unauthorized', 'Profile', 'Profile');
    expect(leave()).toEqual(['Profile', 'Home']);
  });

  it('switches to another tab, and closes the screens above the tabs', () => {
    const { service, visit } = start();
    visit('SportTab', 'Profile', 'Storybook');
    expect(service.currentRoute?.name).toBe('Storybook');
    expect(service.container?.getRootState()?.routes).toHaveLength(1);
  });

  it('prefers the nearest of two screens with the same name', () => {
    const { service, visit } = start();
    visit('RateAppThanks');
    expect(service.container?.getRootState()?.routes).toHaveLength(1);
    visit('Profile', 'RateAppThanks');
    expect(service.container?.getRootState()?.routes).toHaveLength(3);
  });
});

it("returns the current screen's parameters, and reports only screens with fixed names", () => {
  const { service, report, visit } = start();
  expect(service.params).toEqual({});
  visit('SportTab');
  act(() => service.navigateDynamicRoutes('LiveTables', 7, { sportId: 7 }));
  expect([service.currentRoute?.name, service.params]).toEqual(['LiveTables7', { sportId: 7 }]);
  expect(report.mock.calls).toEqual([['NAVIGATION', { screen: 'SportTab' }]]);

  act(() => service.navigate('HomeTab', { screen: 'Home' }));
  act(() => service.navigateDynamicRoutes('LiveTables', 7, { sportId: 8 }, 'SportTab'));
  expect([service.currentRoute?.name, service.params]).toEqual(['LiveTables7', { sportId: 8 }]);
});

it('replaces all open screens from within a nested one', () => {
  const { service, visit, leave } = start();
  visit('Profile', 'HomeLiveEvent');
  act(() => service.reset({ index: 0, routes: [{ name: 'Authorization' }] }));
  expect(leave()).toEqual(['Authorization']);
});

it('makes a guest log in before opening a private screen, then opens it', () => {
  const privateScreenParams = { title: 'balance', text: 'log in', svg: 'Lock' };
  ScreensNavDict.Storybook = { private: true, privateScreenParams };
  const { service, report, visit } = start();
  const isUserSignedIn = jest.fn<boolean, []>(() => false);
  isUserSignedInSlot.fill(isUserSignedIn);

  visit('Storybook');
  expect([service.currentRoute?.name, service.paramsOfPrivate]).toEqual([
    'Unauthorized',
    privateScreenParams,
  ]);
  ScreensNavDict.Storybook = { private: true };
  act(() => service.navigate('Storybook', undefined, 'Next'));
  expect(service.currentRoute?.name).toBe('Authorization');
  expect(service.params).toEqual({ type: 'login', loginNavigateType: 'Next' });
  expect(report).not.toHaveBeenCalled();

  act(() => service.navigateSuccessAuth());
  expect(service.currentRoute?.name).toBe('Storybook');
  isUserSignedIn.mockReturnValue(true);
  visit('Profile', 'Storybook');
  expect(service.currentRoute?.name).toBe('Storybook');

  delete ScreensNavDict.Storybook;
  isUserSignedIn.mockReturnValue(false);
});

it('does nothing before the first screen is mounted', () => {
  const service = new NavigationService(new ReduxService(), new AppMetricaService());
  service.navigate('Profile');
  service.reset({ index: 0, routes: [{ name: 'Main' }] });
  service.goBack();
  expect([service.canGoBack, service.params, service.isEventRoute]).toEqual([false, {}, false]);
});
