import dayjs from 'dayjs';
import en from 'dayjs/locale/en';
import kk from 'dayjs/locale/kk';
import ru from 'dayjs/locale/ru';
import uzLatn from 'dayjs/locale/uz-latn';
import zh from 'dayjs/locale/zh';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { LocaleCode } from './locale-code';

dayjs.extend(relativeTime);

/** What the date library has for our languages. */
const dateLocales: Record<LocaleCode, { name: string }> = { en, ru, cn: zh, kz: kk, uz: uzLatn };

/** Chinese writes the larger unit first, each with its own sign. */
const CHINESE_FORMS = [
  [/D{1,2} MMMM YYYY/, 'YYYY年M月D日'],
  [/D{1,2} MMMM/, 'M月D日'],
  [/MMMM YYYY/, 'YYYY年M月'],
] as const;

const toChineseForm = (form: string) => {
  const [order, own = ''] = CHINESE_FORMS.find(([order]) => order.test(form)) ?? [];
  return order ? form.replace(order, own) : form;
};

dayjs.extend((_options, { prototype }) => {
  const { format } = prototype;
  prototype.format = function (form) {
    return format.call(this, form && this.locale() === zh.name ? toChineseForm(form) : form);
  };
});

/** The name that the date library has for a language of ours. */
export const getDateLocale = (code: LocaleCode) => dateLocales[code].name;

export const setDateLocale = (code: LocaleCode) => dayjs.locale(getDateLocale(code));
