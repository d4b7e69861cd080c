import dayjs from 'dayjs';
import 'dayjs/locale/kk';
import 'dayjs/locale/ru';
import 'dayjs/locale/uz-latn';
import 'dayjs/locale/zh';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(duration);
dayjs.extend(relativeTime);

const names: Record<string, string> = { kz: 'kk', uz: 'uz-latn', cn: 'zh' };

/** The name that the date library has for a language of ours. */
export const getDateLocale = (code: string) => names[code] ?? code;

export const setDateLocale = (code: string) => dayjs.locale(getDateLocale(code));
