import dayjs from 'dayjs';
import { useInject } from '@/core/ioc';
import { getDateLocale } from '@/localization/dates';
import { LocaleCode } from '@/localization/locale-code';
import { ILocalizationServiceTid } from '@/localization/localization-service';

/** Reads dates so that they are written in the language of now. Its caller is an `observer`. */
export const useDateInLanguage = () => {
  const { currentLocale = LocaleCode.En } = useInject(ILocalizationServiceTid);
  return (date?: string) => dayjs(date).locale(getDateLocale(currentLocale));
};
