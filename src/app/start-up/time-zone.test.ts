import { act, renderHook } from '@testing-library/react-native';
import * as localization from 'expo-localization';
import { AppState } from 'react-native';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { container } from '@/core/ioc';
import { restartApp } from '@/platform/restart';
import { useTimeZoneReloader } from './useTimeZoneReloader';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

const setTimeZone = (timeZone: string) =>
  jest.spyOn(localization, 'getCalendars').mockReturnValue([{ timeZone }] as never);

const endings: [string, () => Promise<boolean>, string, typeof AppState.currentState, number[]][] = [
  ['as soon as the tokens are renewed', async () => true, 'Asia/Almaty', 'active', [1, 1]],
  ['even if the renewal fails', () => Promise.reject(new Error()), 'Asia/Almaty', 'active', [1, 1]],
  ['after five seconds without a response', () => new Promise(() => {}), 'Asia/Almaty', 'active', [0, 1]],
  ['unless the old time zone is back', () => new Promise(() => {}), 'Europe/Berlin', 'active', [0, 0]],
  ['unless the user has left again', () => new Promise(() => {}), 'Asia/Almaty', 'background', [0, 0]],
];

it.each(endings)(
  'restarts the app once in another time zone, %s',
  async (_when, renew, zoneAtEnd, stateAtEnd, restarts) => {
    jest.useFakeTimers();
    jest.mocked(restartApp).mockClear();
    const listen = jest.spyOn(AppState, 'addEventListener');
    container.set(IAuthServiceTid, { renewOnReturn: renew } as never);
    setTimeZone('Europe/Berlin');
    renderHook(useTimeZoneReloader);
    const countRestarts = async (ms: number) => {
      await act(() => jest.advanceTimersByTimeAsync(ms));
      return jest.mocked(restartApp).mock.calls.length;
    };

    setTimeZone('Asia/Almaty');
    // Android may report several times that the user has returned.
    for (let returns = 0; returns < 2; returns++) listen.mock.lastCall?.[1]('active');
    const soon = await countRestarts(100);
    setTimeZone(zoneAtEnd);
    AppState.currentState = stateAtEnd;
    expect([soon, await countRestarts(10_000)]).toEqual(restarts);
    jest.useRealTimers();
  },
);
