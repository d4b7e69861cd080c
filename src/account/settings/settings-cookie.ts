import { jsonParse } from '@/core/utils/json';
import { getCookie, setCookie } from '@/platform/cookies';
import type { UserSettings } from './slice';

export const COOKIE_USER_SETTINGS_NAME = 'cookie_user_settings_name';
const LIFETIME = 365;

/** The settings of the last run. A text that holds no record counts as none. */
export const readSettingsCookie = (): UserSettings | undefined => {
  const settings = jsonParse(getCookie(COOKIE_USER_SETTINGS_NAME) ?? '');
  return typeof settings === 'object' && settings !== null && !Array.isArray(settings) ? settings : undefined;
};

/** Not again what another tab has written already. */
export const writeSettingsCookie = (settings: UserSettings) => {
  const text = JSON.stringify(settings);
  if (getCookie(COOKIE_USER_SETTINGS_NAME) !== text) setCookie(COOKIE_USER_SETTINGS_NAME, text, LIFETIME);
};
