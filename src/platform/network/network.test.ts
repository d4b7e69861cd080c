import * as network from 'expo-network';
import { AppState, type AppStateStatus } from 'react-native';
import { watchConnection } from '.';

jest.mock('expo-network');
const { addNetworkStateListener, getNetworkStateAsync } = jest.mocked(network);

it('ignores losses while the app is hidden, and checks an offline device repeatedly after a start or return', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const told: boolean[] = [];
  watchConnection((isConnected) => told.push(isConnected));
  const tell = (isConnected: boolean) => addNetworkStateListener.mock.lastCall?.[0]({ isConnected });
  const turn = (state: AppStateStatus) => {
    AppState.currentState = state;
    listen.mock.lastCall?.[1](state);
    return jest.advanceTimersByTimeAsync(0);
  };

  getNetworkStateAsync.mockResolvedValue({ isConnected: false });
  await jest.advanceTimersByTimeAsync(2500);
  expect(told.splice(0)).toEqual([false, false]);
  await turn('background');
  tell(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([]);

  await turn('active');
  await jest.advanceTimersByTimeAsync(1000);
  getNetworkStateAsync.mockResolvedValue({ isConnected: true });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([false, false, true]);

  told.length = 0;
  tell(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told.splice(0)).toEqual([false]);

  // The device lost its connection in the background, but reports this only after the return.
  await turn('background');
  await turn('active');
  tell(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(told).toEqual([true, false, true]);
  jest.useRealTimers();
});
