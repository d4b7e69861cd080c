import dayjs from 'dayjs';
import { useInject } from '@/core/ioc';
import { getDateLocale } from '@/localization/dates';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';

/**
 * Returns a function that turns a date into a `dayjs` object in the app's language. Use it in components that are
 * `observer`s, which re-render after a language change.
 */
export const useDateInLanguage = () => {
  const { currentLocale = LocaleCode.En } = useInject(ILocalizationServiceTid);
  return (date?: string) => dayjs(date).locale(getDateLocale(currentLocale));
};
