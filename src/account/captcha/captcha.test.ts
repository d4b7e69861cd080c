import { ApiManager } from '@/api';
import {
  selectActiveCaptchaProvider,
  selectCaptchaProviderByType,
  selectGoogleCaptchaInfo,
} from '@/api/http';
import { configureAppStore } from '@/core/store';
import { captchaProviderActions as actions, reducer, sliceKey } from './slice';
import { captchaContainerSaga } from './workflow';

it('stores the last captcha solution, and keeps the list of providers after a reset', async () => {
  const getCaptchaProviders = jest.fn().mockRejectedValueOnce(new Error('down'));
  getCaptchaProviders.mockResolvedValue({ data: { items: [{ type: 'GOOGLE' }] } });
  jest.spyOn(ApiManager, 'getApi').mockReturnValue({ getCaptchaProviders } as never);
  const store = configureAppStore();
  store.injectReducer(sliceKey, reducer);
  store.injectSaga(sliceKey, captchaContainerSaga);
  const requestToken = async () => {
    store.dispatch(actions.fetchCaptchaProviders());
    await new Promise(process.nextTick);
    return selectCaptchaProviderByType(store.getState(), 'GOOGLE');
  };
  expect(await requestToken()).toBeUndefined();
  expect(await requestToken()).toEqual({ type: 'GOOGLE' });

  store.dispatch(actions.setGoogleCaptchaInfo({ response: 'first' }));
  store.dispatch(actions.setGoogleCaptchaInfo({ response: 'second' }));
  expect(selectGoogleCaptchaInfo(store.getState())).toEqual({ response: 'second' });
  expect(selectActiveCaptchaProvider(store.getState())).toBe('GOOGLE');
  store.dispatch(actions.reset());
  expect(selectGoogleCaptchaInfo(store.getState())).toBeUndefined();
  expect(selectCaptchaProviderByType(store.getState(), 'GOOGLE')).toBeDefined();
});
