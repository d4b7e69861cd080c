import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { makeStyleSheetFromTheme, makeSubThemeTable } from '.';
import { AndroidNavbarService } from './android-navbar-service';
import { SubThemeService } from './sub-theme-service';
import { ColorTokens } from './tokens';

const start = (stored?: string) => {
  const storage = new MMKVStorageService();
  storage.init();
  storage.storage?.setString('currentSubTheme', stored ?? '');
  return { storage, theme: new SubThemeService(storage, new AndroidNavbarService()) };
};

it('starts with the dark theme unless the user has chosen another, and stores each choice', () => {
  const { storage, theme } = start();
  expect(theme.colorMap).toBe(ColorTokens.LIGHT);
  theme.init();
  expect(theme.colorMap).toBe(ColorTokens.DARK);

  const choices = [undefined, undefined, 'UNKNOWN', undefined] as const;
  const stored = choices.map((choice) => {
    theme.toggle(choice);
    return storage.storage?.getString('currentSubTheme');
  });
  expect(stored).toEqual(['LIGHT', 'DARK', 'UNKNOWN', 'LIGHT']);
});

it('creates styles once for each change of the theme', () => {
  const build = jest.fn(({ Content }) => ({ title: { color: Content.Primary } }));
  const getStyle = makeStyleSheetFromTheme(build);
  const light = getStyle(ColorTokens.LIGHT);
  expect(getStyle(ColorTokens.LIGHT)).toBe(light);
  expect(getStyle(ColorTokens.DARK).title).toEqual({ color: '#FFFFFF' });
  expect(build).toHaveBeenCalledTimes(2);
});

it('creates the dark styles without changing the light ones', () => {
  const light = { box: { padding: 4, color: 'white' }, tint: (on: boolean): string => (on ? 'a' : 'b') };
  const table = makeSubThemeTable(light, { box: { color: 'black' }, tint: () => 'c' });
  expect(table.DARK.box).toEqual({ padding: 4, color: 'black' });
  expect([table.LIGHT.tint(true), table.DARK.tint(true), light.box.color]).toEqual(['a', 'c', 'white']);
});
