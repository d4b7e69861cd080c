import { autorun } from 'mobx';
import { AppMetricaService } from '@/core/analytics';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { LayoutTheme, type LayoutTheme as Theme } from '@/core/wire';
import { ILocalizationServiceTid, LocalizationService } from '@/localization/localization-service';
import { AndroidNavbarService } from '@/ui/theme/android-navbar-service';
import { ISubThemeServiceTid, SubThemeService } from '@/ui/theme/sub-theme-service';
import { TabAppearance } from './with-tab-appearance';

const setUp = () => {
  const storage = new MMKVStorageService();
  const theme = new SubThemeService(storage, new AndroidNavbarService());
  const localization = new LocalizationService(storage, new AppMetricaService());
  localization.setLocale('en');
  const appearance = new TabAppearance(theme, localization);
  const stop = appearance.follow();
  const drawnTheme = appearance.standIns.get(ISubThemeServiceTid) as SubThemeService;
  const drawnTexts = appearance.standIns.get(ILocalizationServiceTid) as LocalizationService;
  return {
    appearance,
    stop,
    choose: (chosen: Theme, code: 'en' | 'ru') => {
      theme.toggle(chosen);
      localization.setLocale(code);
    },
    drawn: () => [drawnTheme.currentSubThemeSettled, drawnTexts.currentLocale, drawnTexts.get('cancel')],
  };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const light = ['LIGHT', 'en', 'Cancel'];
const dark = ['DARK', 'ru', 'Отмена'];

it('changes a visible tab at once, and a hidden tab later or when it becomes visible', async () => {
  const { appearance, stop, choose, drawn } = setUp();
  choose(LayoutTheme.Dark, 'ru');
  expect(drawn()).toEqual(dark);

  appearance.setVisible(false);
  choose(LayoutTheme.Light, 'en');
  expect(drawn()).toEqual(dark);
  await jest.advanceTimersByTimeAsync(100);
  expect(drawn()).toEqual(light);

  choose(LayoutTheme.Dark, 'ru');
  appearance.setVisible(true);
  expect(drawn()).toEqual(dark);
  stop();
});

it('renders a tab again only if its theme or language has changed', () => {
  const { appearance, stop, choose, drawn } = setUp();
  const draw = jest.fn(drawn);
  const stopDrawing = autorun(() => void draw());
  const stopAgain = appearance.follow();
  appearance.setVisible(true);
  expect(draw).toHaveBeenCalledTimes(1);
  choose(LayoutTheme.Dark, 'en');
  expect(draw).toHaveBeenCalledTimes(2);
  for (const end of [stop, stopAgain, stopDrawing]) end();
});
