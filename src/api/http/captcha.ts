import type { AxiosInstance } from 'axios';
import type { AppStore } from '@/core/store';
import { CaptchaProviderType } from '@/core/wire';
import { buildConfig } from '@/platform/build-config';

export interface CaptchaInfo {
  response: string;
}

/**
 * The part of the Redux store that contains the captcha. `captchaContainer` is absent until the app has added the
 * captcha's slice to the store.
 */
interface CaptchaState {
  captchaContainer?: {
    googleCaptchaInfo?: CaptchaInfo | null;
    yandexCaptchaInfo?: CaptchaInfo | null;
    huaweiCaptchaInfo?: CaptchaInfo | null;
    activeCaptchaProvider?: CaptchaProviderType | null;
    captchaProviders?: { type: CaptchaProviderType }[];
  };
}

export const selectGoogleCaptchaInfo = (state: CaptchaState) => state.captchaContainer?.googleCaptchaInfo;
/** @kept Not used by this app, but by other apps that share this code and have Yandex captchas. */
export const selectYandexCaptchaInfo = (state: CaptchaState) => state.captchaContainer?.yandexCaptchaInfo;
/** @kept Not used by this app, but by other apps that share this code and have Huawei captchas. */
export const selectHuaweiCaptchaInfo = (state: CaptchaState) => state.captchaContainer?.huaweiCaptchaInfo;
/**
 * @kept Not used by this app, but by other apps that share this code and let the server choose the captcha provider.
 */
export const selectActiveCaptchaProvider = (state: CaptchaState) =>
  state.captchaContainer?.activeCaptchaProvider;
/**
 * @kept Not used by this app, but by other apps that share this code and let the server choose the captcha provider.
 */
export const selectCaptchaProviderByType = (state: CaptchaState, type: CaptchaProviderType) =>
  state.captchaContainer?.captchaProviders?.find((provider) => provider.type === type);

const PROTECTED_ADDRESSES = ['/profiles/current/password'];
const PROVIDER_CODE = 'KWQZEN_Y7_JNJZ';

const getIsProtectedEndpoint = (url = '') => PROTECTED_ADDRESSES.some((address) => url.includes(address));

/** Adds the solved captcha to requests that need one. */
export const addCaptchaInterceptor = (client: AxiosInstance, store: Pick<AppStore, 'getState'>) => {
  client.interceptors.request.use((request) => {
    if (!getIsProtectedEndpoint(request.url)) return request;
    if (buildConfig.CAPTCHA_PROVIDER !== CaptchaProviderType.Google) return request;
    const solved = selectGoogleCaptchaInfo(store.getState() as CaptchaState);
    if (solved) {
      request.headers.set('X-Captcha-Provider-Code', PROVIDER_CODE);
      request.headers.set('X-Captcha-Data', JSON.stringify(solved));
    }
    return request;
  });
};
