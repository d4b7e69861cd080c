import { buildConfig } from '@/platform/build-config';
import { type CaptchaPage, writeCaptchaPage } from './captcha-page';

/** Returns the properties of a web view that runs the captcha. */
export const useCaptchaPage = (page: CaptchaPage, _onFail: () => void) => ({
  source: { html: writeCaptchaPage(page), baseUrl: buildConfig.CAPTCHA_URL ?? '' },
  style: { backgroundColor: 'transparent' },
});
