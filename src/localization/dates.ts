import dayjs from 'dayjs';
import en from 'dayjs/locale/en';
import kk from 'dayjs/locale/kk';
import ru from 'dayjs/locale/ru';
import uzLatn from 'dayjs/locale/uz-latn';
import zh from 'dayjs/locale/zh';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { LocaleCode } from './locale-code';

dayjs.extend(duration);
dayjs.extend(relativeTime);

/** What the date library has for our languages. */
const dateLocales: Record<LocaleCode, { name: string }> = { en, ru, cn: zh, kz: kk, uz: uzLatn };

/** The name that the date library has for a language of ours. */
export const getDateLocale = (code: LocaleCode) => dateLocales[code].name;

export const setDateLocale = (code: LocaleCode) => dayjs.locale(getDateLocale(code));
