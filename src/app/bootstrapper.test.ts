import { isFeatureFlagEnabledSaga } from '@/core/config';
import { store } from '@/core/store';
import { bootstrapper } from './bootstrapper';

jest.mock('./App', () => ({}));
jest.mock('@/platform/splash-screen', () => ({}));
jest.mock('./bindings', () => ({ bindAll: () => {} }));
jest.mock('./features', () => ({ fillSlots: () => {} }));
jest.mock('./features/report-unfilled-slots', () => ({ reportUnfilledSlots: () => {} }));

it('stores the feature flags before workflows start', () => {
  bootstrapper();
  let isOn: boolean | undefined;
  store.injectSaga('reader', function* () {
    isOn = yield* isFeatureFlagEnabledSaga('GENERIC_SPORT_ENABLED');
  });
  expect(isOn).toBe(true);
});
