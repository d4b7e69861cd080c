import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ApiManager } from '@/api';
import { gameVendorSettings } from '@/api/models/games';
import { configureAppStore } from '@/core/store';
import { VirtualGameVendor } from '@/core/wire';
import { useGameVendorSettings, useGameVendorSettingsProvider } from '.';
import { gameVendorSettingsProviderActions as actions } from './slice';

it('keeps the last list of available vendors if a later response is empty or fails', async () => {
  const getGameVendorSettings = jest.fn();
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getGameVendorSettings } as never);
  const { BetGames, LiveGames, TwainSport } = VirtualGameVendor;
  const setting = (gameVendor: VirtualGameVendor, available: boolean) => ({ gameVendor, available });
  getGameVendorSettings.mockResolvedValueOnce({
    data: { items: [setting(BetGames, true), setting(LiveGames, true), setting(BetGames, false)] },
  });
  getGameVendorSettings.mockResolvedValueOnce({ data: gameVendorSettings({}) });
  getGameVendorSettings.mockRejectedValueOnce(new Error('down'));

  const store = configureAppStore();
  const { result } = renderHook(
    () => {
      useGameVendorSettingsProvider();
      return [BetGames, LiveGames, TwainSport].map(useGameVendorSettings);
    },
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 0)));
  for (const _ of ['told', 'told nothing', 'failed']) {
    expect(result.current).toEqual([true, true, true]);
    await settle();
    expect(result.current).toEqual([false, true, undefined]);
    act(() => void store.dispatch(actions.fetchGameVendorSettings()));
  }
  expect(getGameVendorSettings).toHaveBeenCalledTimes(4);
});
