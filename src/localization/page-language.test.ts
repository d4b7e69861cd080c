import { getDateLocale } from './dates';
import { LocaleCode } from './locale-code';

type FileSystem = { readFileSync(path: string, encoding: 'utf8'): string };
const page = jest.requireActual<FileSystem>('node:fs').readFileSync('public/index.html', 'utf8');
const [, script = ''] = /<script>(.*?)<\/script>/s.exec(page) ?? [];

const getPageLanguage = (language: string, localStorage: Pick<Storage, 'getItem'> | null) => {
  const documentElement = { lang: '' };
  const run = new Function('document', 'navigator', 'localStorage', script);
  run({ documentElement }, { language, userAgent: '' }, localStorage);
  return documentElement.lang;
};

it.each(Object.values(LocaleCode))('starts the web page in the chosen language "%s"', (code) => {
  const getItem = (key: string) => (key === 'app\\locale' ? code : null);
  expect(getPageLanguage('de', { getItem })).toBe(getDateLocale(code));
});

it.each([
  ['en-GB', 'en'],
  ['kk', 'ru'],
])('starts the web page of a device in "%s" in "%s"', (device, language) => {
  expect(getPageLanguage(device, { getItem: () => null })).toBe(language);
  expect(getPageLanguage(device, null)).toBe(language);
});
