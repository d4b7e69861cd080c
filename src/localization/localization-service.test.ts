import dayjs from 'dayjs';
import { AppMetricaService } from '@/core/analytics';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import * as deviceLanguage from '@/platform/device-language';
import { fillText } from './fill-text';
import { LocalizationService } from './localization-service';
import { translator } from './translator';

const device = jest.spyOn(deviceLanguage, 'getDeviceLanguage');
const watchDevice = jest.spyOn(deviceLanguage, 'onDeviceLanguageChange');

const start = (language: string, stored = '') => {
  device.mockReturnValue(language);
  const storage = new MMKVStorageService();
  storage.init();
  storage.storage?.setString('locale', stored);
  const service = new LocalizationService(storage, new AppMetricaService());
  service.init();
  return service;
};

it.each([
  ['en', '', 'en', 'en'],
  ['kk', '', 'ru', 'ru'],
  ['en', 'kz', 'kz', 'kk'],
  ['en', 'tlh', 'en', 'en'],
])('on a device in %s with "%s" stored it speaks %s', (language, stored, locale, dates) => {
  expect(start(language, stored).currentLocale).toBe(locale);
  expect(dayjs.locale()).toBe(dates);
});

it('switches texts, dates and outcome names at once, and keeps the choice', () => {
  const service = start('en');
  expect(service.get('cancel')).toBe('Cancel');
  service.setLocale('uz');
  expect(service.get('cancel')).not.toBe('Cancel');
  expect([dayjs.locale(), translator.language]).toEqual(['uz-latn', 'uz']);
  service.init();
  expect(service.currentLocale).toBe('uz');
});

it('follows the device with outcome names too, until the user chooses a language', () => {
  const service = start('ru');
  device.mockReturnValue('en');
  const tellChange = watchDevice.mock.lastCall?.[0];
  tellChange?.();
  expect([service.currentLocale, translator.language]).toEqual(['en', 'en']);

  service.setLocale('kz');
  tellChange?.();
  expect([service.currentLocale, translator.language]).toEqual(['kz', 'kz']);
});

it('has texts before it is started, for the screen that tells of a failure', () => {
  const service = new LocalizationService(new MMKVStorageService(), new AppMetricaService());
  expect(service.get('update')).toBe('Обновить');
});

it.each([
  ['a <0>tagged</0> word', undefined, 'a  word'],
  ['one <b>x</b> two <b>y</b> end', undefined, 'one  end'],
  ['first <br> line\nsecond < line', undefined, 'first  line\nsecond < line'],
  ['{{a}} of {{b}}', undefined, '{{a}} of {{b}}'],
  ['{{a}} of {{b}}', { a: 2, b: '{{a}}' }, '2 of {{a}}'],
  ['from {{a}}', {}, 'from '],
])('makes of %j with %j %j', (text, values, filled) => {
  expect(fillText(text, values)).toBe(filled);
});
