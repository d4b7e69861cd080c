import { AppState } from 'react-native';
import { AppStateService } from './app-state-service';

it('wakes what slept each time the user comes back, however often it was started', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const service = new AppStateService();
  const wake = jest.fn();
  service.init([wake]);
  service.init([wake]);
  expect(listen).toHaveBeenCalledTimes(1);

  const pass = (seconds: number, ...states: string[]) => {
    for (const state of states) {
      service.handleAppStateChange(state);
      jest.advanceTimersByTime(seconds * 1000);
    }
  };
  pass(3, 'active', 'inactive', 'background', 'inactive', 'active', 'active');
  expect(wake).toHaveBeenCalledTimes(1);
  pass(60, 'inactive', 'active');
  expect(wake).toHaveBeenCalledTimes(2);
  // A look at the notifications.
  pass(3, 'inactive', 'active');
  expect(wake).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
