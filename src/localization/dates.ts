import dayjs from 'dayjs';
import en from 'dayjs/locale/en';
import kk from 'dayjs/locale/kk';
import ru from 'dayjs/locale/ru';
import uzLatn from 'dayjs/locale/uz-latn';
import zh from 'dayjs/locale/zh';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { LocaleCode } from './locale-code';

dayjs.extend(relativeTime);

/** The date library's data for each language of the app. */
const dateLocales: Record<LocaleCode, { name: string }> = { en, ru, cn: zh, kz: kk, uz: uzLatn };

// Write Uzbek months and weekdays with small letters. The library has them with capitals, which is wrong in Uzbek.
const inSmallLetters = (names?: readonly string[]) => names?.map((name) => name.toLowerCase());
Object.assign(uzLatn, {
  months: inSmallLetters(uzLatn.months),
  weekdays: inSmallLetters(uzLatn.weekdays),
  relativeTime: { ...uzLatn.relativeTime, s: 'bir necha soniya' },
});

/**
 * Date formats of languages that differ from the app's usual "5 October": Chinese writes the year first, and Uzbek
 * writes a hyphen between day and month.
 */
const OWN_FORMS: Partial<Record<string, [order: RegExp, own: string][]>> = {
  [zh.name]: [
    [/D{1,2} MMMM YYYY/, 'YYYY年M月D日'],
    [/D{1,2} MMMM/, 'M月D日'],
    [/MMMM YYYY/, 'YYYY年M月'],
  ],
  [uzLatn.name]: [[/D{1,2} MMMM/, 'D-MMMM']],
};

const toOwnForm = (form: string, language: string) => {
  const [order, own = ''] = OWN_FORMS[language]?.find(([order]) => order.test(form)) ?? [];
  return order ? form.replace(order, own) : form;
};

dayjs.extend((_options, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (form) {
    return format.call(this, form && toOwnForm(form, this.locale()));
  };
});

/** Returns the date library's name for a language of the app. */
export const getDateLocale = (code: LocaleCode) => dateLocales[code].name;

export const setDateLocale = (code: LocaleCode) => dayjs.locale(getDateLocale(code));
