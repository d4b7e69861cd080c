import * as network from 'expo-network';
import { AppState, type AppStateStatus } from 'react-native';
import { watchConnection } from '.';

jest.mock('expo-network');
const { addNetworkStateListener, getNetworkStateAsync } = jest.mocked(network);

it('ignores a lost connection while the app is hidden, and checks an offline device repeatedly after a start or return', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const reported: boolean[] = [];
  watchConnection((isConnected) => reported.push(isConnected));
  const changeState = (isConnected: boolean) => addNetworkStateListener.mock.lastCall?.[0]({ isConnected });
  const turn = (state: AppStateStatus) => {
    AppState.currentState = state;
    listen.mock.lastCall?.[1](state);
    return jest.advanceTimersByTimeAsync(0);
  };

  getNetworkStateAsync.mockResolvedValue({ isConnected: false });
  await jest.advanceTimersByTimeAsync(2500);
  expect(reported.splice(0)).toEqual([false, false]);
  await turn('background');
  changeState(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reported).toEqual([]);

  await turn('active');
  await jest.advanceTimersByTimeAsync(1000);
  getNetworkStateAsync.mockResolvedValue({ isConnected: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reported).toEqual([false, false, true]);

  reported.length = 0;
  changeState(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reported.splice(0)).toEqual([false]);

  // While the app is in the background, the device is offline for a moment. It reports this only after the user has
  // returned to the app.
  await turn('background');
  await turn('active');
  changeState(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(reported).toEqual([true, false, true]);
  jest.useRealTimers();
});
