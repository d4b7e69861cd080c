import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { AppMetricaService } from '@/core/analytics';
import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import * as deviceLanguage from '@/platform/device-language';
import { getDateLocale } from './dates';
import { dictionaries } from './dictionaries';
import { fillText } from './fill-text';
import { LocalizationService } from './localization-service';
import { translate } from './translator';

/** For what hangs: a busy machine takes its time to load texts. */
const PATIENCE = { timeout: 60_000 };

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
])('on a device in %s with "%s" stored it speaks %s', async (language, stored, locale, dates) => {
  const service = start(language, stored);
  await waitFor(() => expect(service.currentLocale).toBe(locale), PATIENCE);
  expect(dayjs.locale()).toBe(dates);
});

it('switches texts, dates and outcome names at once, as soon as the texts are there', async () => {
  const service = start('en');
  service.setLocale('uz');
  expect([service.get('cancel'), dayjs.locale(), translate('cancel')]).toEqual(['Cancel', 'en', 'Cancel']);
  await waitFor(() => expect(service.get('cancel')).toBe('Bekor qilish'), PATIENCE);
  expect([service.currentLocale, dayjs.locale(), translate('cancel')]).toEqual([
    'uz',
    'uz-latn',
    'Bekor qilish',
  ]);
});

it('speaks the language that was chosen last, whichever texts come first', async () => {
  const service = start('en');
  service.setLocale('kz');
  service.setLocale('ru');
  await dictionaries.kz();
  expect(service.currentLocale).toBe('ru');
});

describe('when the texts of the stored language', () => {
  const load = jest.spyOn(dictionaries, 'kz');
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('fail to come, it speaks the language of the device and tries again', async () => {
    jest.spyOn(Math, 'random').mockReturnValue(0.5);
    load.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
    const service = start('en', 'kz');
    await jest.advanceTimersByTimeAsync(0);
    expect(service.currentLocale).toBe('en');
    await jest.advanceTimersByTimeAsync(7000);
    expect(service.currentLocale).toBe('kz');
  });

  it('are late, it speaks the language of the device until they are there', async () => {
    const texts = await dictionaries.kz();
    load.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 9000, texts)));
    const service = start('en', 'kz');
    await jest.advanceTimersByTimeAsync(3000);
    expect([service.currentLocale, service.get('cancel')]).toEqual(['en', 'Cancel']);
    await jest.advanceTimersByTimeAsync(6000);
    expect(service.currentLocale).toBe('kz');
  });
});

it('gives up on texts that failed to come once another language is chosen', async () => {
  jest.useFakeTimers();
  jest.spyOn(dictionaries, 'uz').mockRejectedValueOnce(new Error('offline'));
  const service = start('en');
  service.setLocale('uz');
  await jest.advanceTimersByTimeAsync(0);
  service.setLocale('ru');
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(service.currentLocale).toBe('ru');
});

it('follows the device with outcome names too, until the user chooses a language', () => {
  const service = start('ru');
  device.mockReturnValue('en');
  const tellChange = watchDevice.mock.lastCall?.[0];
  tellChange?.();
  expect([service.currentLocale, translate('cancel')]).toEqual(['en', 'Cancel']);

  service.setLocale('ru');
  tellChange?.();
  expect([service.currentLocale, translate('cancel')]).toEqual(['ru', 'Отмена']);
});

it.each([
  ['en', ['1 Event', '2 Events', '21 Events', '101 Events']],
  ['ru', ['1 Событие', '2 События', '21 Событие', '101 Событие']],
])('counts in %s as its speakers do', (language, texts) => {
  const service = start(language);
  expect([1, 2, 21, 101].map((count) => `${count} ${service.getCounted('events', count)}`)).toEqual(texts);
});

it('writes dates as the language does, a Chinese one from its larger unit to the smaller', () => {
  const date = dayjs('2026-10-05T18:30').locale(getDateLocale('cn'));
  const forms = ['D MMMM', 'DD MMMM, HH:mm', 'MMMM YYYY', 'D MMMM YYYY', 'HH:mm'];
  expect(forms.map((form) => date.format(form))).toEqual([
    '10月5日',
    '10月5日, 18:30',
    '2026年10月',
    '2026年10月5日',
    '18:30',
  ]);
  expect(date.locale('en').format('D MMMM')).toBe('5 October');
  const uzbek = date.locale(getDateLocale('uz'));
  expect(uzbek.format('DD MMMM, dddd')).toBe('5-oktabr, dushanba');
  expect(uzbek.from(uzbek.add(5, 'second'))).toBe('bir necha soniya oldin');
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
