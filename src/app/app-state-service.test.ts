import { AppState } from 'react-native';
import { AppStateService } from './app-state-service';

it('wakes what slept each time the user comes back, however often it was started', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const service = new AppStateService();
  const wake = jest.fn();
  service.init([wake]);
  service.init([wake]);
  expect(listen).toHaveBeenCalledTimes(1);

  service.handleAppStateChange('active');
  for (const state of ['background', 'inactive', 'active', 'active']) service.handleAppStateChange(state);
  expect(wake).toHaveBeenCalledTimes(1);
  for (const state of ['inactive', 'active']) service.handleAppStateChange(state);
  expect(wake).toHaveBeenCalledTimes(2);
});
