import type { ExpoConfig } from 'expo/config';
import { require as load } from 'tsx/cjs/api';
import type { LocaleCode } from './src/localization/locale-code';
import en from './src/localization/system-texts/en.json';
import kk from './src/localization/system-texts/kk.json';
import ru from './src/localization/system-texts/ru.json';
import uz from './src/localization/system-texts/uz.json';
import zhHans from './src/localization/system-texts/zh-Hans.json';
import keys from './src/platform/build-config/keys.json';

// The sandbox serves app, interface and partners' pages from one address, so a browser build needs no host.
const defaults: Record<string, string> = {
  API_URL: '/api',
  // Names of a simulated server, never real secrets: a browser build shows them to everyone.
  AUTH_SERVER_URL: '/authorization',
  AUTH_REDIRECT_URL: '/authorization/done',
  AUTH_STATE: 'quelmar',
  CLIENT_ID: 'quelmar',
  CLIENT_SECRET: 'sandbox',
  CDN_URL: '/content',
  CAPTCHA_KEY: 'sandbox',
  CAPTCHA_URL: '/',
  CAPTCHA_PROVIDER: 'GOOGLE',
  CAPTCHA_SCRIPT_URL: '/partners/captcha.js',
  // Browsers included: the app is the phone's everywhere.
  CLIENT_TYPE: 'native-android',
  PAYMENT_ORIGIN_URL: '/',
  REMOTE_CONFIG_URL: '/app-version.json',
  TYPEFORM_COMMON_FORM: '/partners/survey',
  LIVECHAT_URL: '/partners',
  LIVECHAT_LICENCE: 'sandbox',
  BETRADAR_STATISTICS_URL: '/partners/statistics',
  BETRADAR_WIDGETS_URL: '/partners/widgets.js',
  BETGAMES_CLIENT_URL: '/partners/bet-games',
  BETGAMES_SERVER: '/partners/bet-games/api',
  BETGAMES_PARTNER_CODE: 'quelmar',
  LIVEGAMES_CLIENT_URL: '/partners/live-games',
  LIVEGAMES_PARTNER_CODE: 'quelmar',
  TWAIN_GAMES_CLIENT_URL: '/partners/twain-sport',
  TWAIN_GAMES_API_URL: '/partners/twain-sport/api',
  TWAIN_GAMES_WS_URL: '/partners/twain-sport/api',
  TWAIN_GAMES_PARTNER_CODE: 'quelmar',
  SPORTGAMES_PROVIDER_BASE_URL: '/partners/sport-games',
  TURBOGAMES_LAUNCH: '/partners/turbo-games',
  TURBOGAMES_LAUNCH_DEMO: '/partners/turbo-demo',
  TURBOGAMES_OPERATOR: 'quelmar',
  BROADCAST_REDIRECT_URL: 'https://www.quelmar.example/',
  WEB_URL: 'https://www.quelmar.example/',
};

const build: Record<string, string> = {};
for (const key of Object.keys(keys)) {
  const value = process.env[key] || defaults[key];
  if (value) build[key] = value;
}

const { findWrongFlags } = load('./src/core/config/feature-flags.ts', __filename);
const wrongFlags = findWrongFlags(build.FEATURE_FLAGS);
if (wrongFlags) throw new Error(wrongFlags);

const icons = './src/assets/images/app-icons';

/** Beside the first one, for the names in `src/platform/launcher-icon/`. */
const launcherIcons = [
  {
    name: 'Icon2',
    ios: `${icons}/icon2.png`,
    android: { foregroundImage: `${icons}/icon2-foreground.png`, backgroundColor: '#FFFFFF' },
  },
  {
    name: 'Icon3',
    ios: `${icons}/icon3.png`,
    android: { foregroundImage: `${icons}/icon-foreground.png`, backgroundColor: '#3AAC3A' },
  },
];

/** What the system itself says, in the languages of the app, each with the name that phones have for it. */
const systemTexts: Record<LocaleCode, [language: string, texts: typeof en]> = {
  en: ['en', en],
  ru: ['ru', ru],
  cn: ['zh-Hans', zhHans],
  kz: ['kk', kk],
  uz: ['uz', uz],
};
const locales = Object.fromEntries(Object.values(systemTexts));

const config: ExpoConfig = {
  name: 'Quelmar',
  slug: 'quelmar',
  scheme: 'quelmar',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: `${icons}/icon.png`,
  locales,
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'app.quelmar.client',
    // The app updates itself from a package file.
    permissions: ['android.permission.REQUEST_INSTALL_PACKAGES'],
    // The key of the encrypted store never leaves the phone.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: `${icons}/icon-foreground.png`, backgroundColor: '#0D0D0D' },
  },
  ios: {
    bundleIdentifier: 'app.quelmar.client',
    supportsTablet: false,
    // iOS ends an app that uses the camera or saves a picture without these texts. Web pages and the share sheet do both.
    infoPlist: { CFBundleLocalizations: Object.keys(locales), ...en.ios },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${icons}/favicon.png` },
  plugins: [
    ['./scripts/native/with-root-name.cjs', 'KorvalinAppNewArch'],
    './scripts/native/without-drawing-over-apps.cjs',
    './scripts/native/with-turning-films.cjs',
    ['expo-local-authentication', { faceIDPermission: en.ios.NSFaceIDUsageDescription }],
    // As the boot screen begins, which takes over from it.
    [
      'expo-splash-screen',
      { image: './src/assets/images/bootsplash/logo.png', imageWidth: 140, backgroundColor: '#0D0D0D' },
    ],
    ['expo-alternate-app-icons', launcherIcons],
  ],
  extra: { build },
};

export default config;
