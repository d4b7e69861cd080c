import { type BuildKey, buildConfig } from '@/platform/build-config';
import type { ScreenName } from './screen-params';

/**
 * The values that a build must define for certain screens. Without them, these screens would be empty or always fail.
 */
const NEEDED_VALUES: Partial<Record<ScreenName, BuildKey>> = {
  LiveChat: 'LIVECHAT_URL',
  Statistics: 'BETRADAR_STATISTICS_URL',
  Typeform: 'TYPEFORM_COMMON_FORM',
  ChangePassword: 'CAPTCHA_KEY',
  TurboGamesGame: 'TURBOGAMES_LAUNCH',
};

/** Returns whether this build can show the screen. If not, hide the buttons that open the screen. */
export const isScreenAvailable = (screen: ScreenName) => {
  const key = NEEDED_VALUES[screen];
  return !key || !!buildConfig[key];
};
