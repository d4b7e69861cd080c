import type { CaptchaInfo } from '@/api/http';
import { createSlice, type PayloadAction } from '@/core/store';
import { CaptchaProviderType } from '@/core/wire';

interface CaptchaState {
  /** The provider of the captcha that was solved last. */
  activeCaptchaProvider: CaptchaProviderType | '';
  captchaProviders: { type: CaptchaProviderType }[];
  googleCaptchaInfo?: CaptchaInfo;
  yandexCaptchaInfo?: CaptchaInfo;
  huaweiCaptchaInfo?: CaptchaInfo;
}

declare module '@/core/store/root-state' {
  interface RootState {
    captchaContainer: CaptchaState;
  }
}

export const sliceKey = 'captchaContainer';

export const initialState: CaptchaState = { activeCaptchaProvider: '', captchaProviders: [] };

/**
 * Holds the captcha providers that the server accepts, and the user's last solution for each provider. The API client
 * adds a solution to each request that needs one.
 */
export const { actions: captchaProviderActions, reducer } = createSlice({
  name: sliceKey,
  initialState,
  reducers: {
    fetchCaptchaProviders: () => {},
    fetchCaptchaProvidersSuccess: (
      state,
      { payload }: PayloadAction<{ items: CaptchaState['captchaProviders'] }>,
    ) => {
      state.captchaProviders = payload.items;
    },
    setGoogleCaptchaInfo: (state, { payload }: PayloadAction<CaptchaInfo>) => {
      state.googleCaptchaInfo = payload;
      state.activeCaptchaProvider = CaptchaProviderType.Google;
    },
    /** @kept This app never dispatches this action. */
    setYandexCaptchaInfo: (state, { payload }: PayloadAction<CaptchaInfo>) => {
      state.yandexCaptchaInfo = payload;
      state.activeCaptchaProvider = CaptchaProviderType.Yandex;
    },
    /** @kept This app never dispatches this action. */
    setHuaweiCaptchaInfo: (state, { payload }: PayloadAction<CaptchaInfo>) => {
      state.huaweiCaptchaInfo = payload;
      state.activeCaptchaProvider = CaptchaProviderType.Huawei;
    },
    /** @kept This app never dispatches this action. */
    reset: ({ captchaProviders }) => ({ ...initialState, captchaProviders }),
  },
});
