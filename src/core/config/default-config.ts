import { CaptchaProviderType } from '@/core/wire';
import type { FeatureFlags } from './feature-flags';

export const EClientTypes = {
  DEFAULT: 'default',
  WEB_DESKTOP: 'web-desktop',
  WEB_MOBILE: 'web-mobile',
  NATIVE_IOS: 'native-ios',
  NATIVE_ANDROID: 'native-android',
} as const;
export type EClientTypes = (typeof EClientTypes)[keyof typeof EClientTypes];

/**
 * The configuration in the store before the app has copied the build's values there. Values that the build doesn't
 * define stay in use.
 */
export const defaultConfig = {
  API_URL: '',
  MOBILE_WEB_APP_URL: '',
  DESKTOP_WEB_APP_URL: '',
  AUTH_REDIRECT_URL: '',
  CDN_URL: '',
  AUTH_SERVER_URL: '',
  BETGAMES_PARTNER_CODE: '',
  BETGAMES_SERVER: '',
  BETGAMES_CLIENT_URL: '',
  TURBOGAMES_LAUNCH: '',
  TURBOGAMES_LAUNCH_DEMO: '',
  TURBOGAMES_OPERATOR: '',
  SPORTGAMES_PROVIDER_BASE_URL: '',
  CURACAO_LICENCE_URL: '',
  BETRADAR_STATISTICS_URL: '',
  BETRADAR_WIDGETS_URL: '',
  LIVECHAT_URL: '',
  LIVECHAT_LICENCE: '',
  LIVEGAMES_CLIENT_URL: '',
  LIVEGAMES_PARTNER_CODE: '',
  CAPTCHA_KEY: '',
  CLIENT_TYPE: EClientTypes.DEFAULT as string,
  LOGO_URL: '',
  LOGO_ICON_URL: '',
  RULES_CDN_FOLDER: '',
  CLIENT_RULES_URL: '',
  TWAIN_GAMES_CLIENT_URL: '',
  TWAIN_GAMES_API_URL: '',
  TWAIN_GAMES_WS_URL: '',
  TWAIN_GAMES_PARTNER_CODE: '',
  CASINO_CLIENT_URL: '',
  CASINO_CUSTOMER_ID: '',
  isDevelopment: false,
  YANDEX_METRIC_ID: 0,
  ODDIN_CLIENT_URL: '',
  ODDIN_BRAND_TOKEN: '',
  HOTJAR_ID: 0,
  FEATURE_FLAGS: {} as FeatureFlags,
  VSPORT_CLIENT_URL: '',
  VSPORT_CLIENT_ID: '',
  VSPORT_LOGOUT_ID: '',
  FRIGG_CLIENT_URL: '',
  /** How long the bet slip shows its success message, in milliseconds. */
  BASKET_SUCCESS_SWITCH_DELAY: 2000,
  SENTRY_DSN: '',
  LANDING_APP_RU: '',
  LANDING_APP_EN: '',
  ANDROID_APP_LINK: '',
  YANDEX_CAPTCHA_KEY: '',
  GOOGLE_CAPTCHA_KEY: '',
  HUAWEI_CAPTCHA_KEY: '',
  DATE_OF_SB_COMPETITORS_RENAME: '',
  CAPTCHA_PROVIDER: CaptchaProviderType.Google as string,
};
