import { jsonParse } from '@/core/utils/json';
import { getCookie, setCookie } from '@/platform/cookies';
import type { UserSettings } from './slice';

export const COOKIE_USER_SETTINGS_NAME = 'cookie_user_settings_name';
const LIFETIME = 365;

/** Returns the user's settings from the cookie, or nothing if they are missing or unreadable. */
export const readSettingsCookie = (): UserSettings | undefined => {
  const settings = jsonParse(getCookie(COOKIE_USER_SETTINGS_NAME) ?? '');
  return typeof settings === 'object' && settings !== null && !Array.isArray(settings) ? settings : undefined;
};

/** Stores the user's settings in a cookie, unless another tab has already stored the same ones. */
export const writeSettingsCookie = (settings: UserSettings) => {
  const text = JSON.stringify(settings);
  if (getCookie(COOKIE_USER_SETTINGS_NAME) !== text) setCookie(COOKIE_USER_SETTINGS_NAME, text, LIFETIME);
};
