import { AppState } from 'react-native';
import { AppStateService } from './app-state-service';

it('wakes what slept each time the user comes back, however often it was started', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const service = new AppStateService();
  // As on an iPhone that is still opening the app.
  service.appState = 'inactive';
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
  expect(wake.mock.calls).toEqual([[{ wasShort: false }]]);
  pass(60, 'inactive', 'active');
  expect(wake).toHaveBeenCalledTimes(2);
  // A look at the notifications.
  pass(3, 'inactive', 'active');
  expect(wake).toHaveBeenCalledTimes(2);
  // One at another app, which cuts the streams.
  pass(1, 'inactive', 'background', 'active');
  expect(wake).toHaveBeenCalledTimes(3);
  expect(wake).toHaveBeenLastCalledWith({ wasShort: true });
  jest.useRealTimers();
});
