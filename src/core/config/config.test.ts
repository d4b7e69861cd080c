import { runSaga } from 'redux-saga';
import { configureAppStore } from '@/core/store';
import {
  CoreConfiguration,
  EFeatureFlags,
  getApiUrl,
  getEnv,
  globalConfig,
  isFeatureFlagEnabled,
  isFeatureFlagEnabledSaga,
} from '.';
import { changeFeatureFlags, findIdleFlags, findWrongFlags } from './feature-flags';
import {
  configProviderActions,
  configProviderReducer,
  selectConfig,
  selectFeatureFlags,
  selectSseConfiguration,
} from './slice';

const { GENERIC_SPORT_ENABLED, LINKED_EVENTS_ENABLED } = EFeatureFlags;

const start = () => {
  const store = configureAppStore();
  store.injectReducer('configProvider', configProviderReducer);
  const isOn = (name: EFeatureFlags) =>
    runSaga({ getState: store.getState }, isFeatureFlagEnabledSaga, name).toPromise();
  return { ...store, isOn };
};

beforeAll(() => CoreConfiguration.init({ appConfig: globalConfig }));

it('turns all flags off in workflows until the store has received the configuration', async () => {
  const { dispatch, isOn } = start();
  expect(isFeatureFlagEnabled(GENERIC_SPORT_ENABLED)).toBe(true);
  expect(await isOn(GENERIC_SPORT_ENABLED)).toBe(false);

  dispatch(configProviderActions.setConfig({ config: globalConfig }));
  expect(await isOn(GENERIC_SPORT_ENABLED)).toBe(true);
  expect(await isOn(LINKED_EVENTS_ENABLED)).toBe(false);
  expect(isFeatureFlagEnabled(LINKED_EVENTS_ENABLED)).toBe(false);
});

it('changes the flags that a text names, and reports unknown ones', () => {
  const changed = changeFeatureFlags('FAVORITE_EVENTS_ENABLED=off, QUICK_BET,LANDING_APP=on,');
  expect(changed).toEqual({
    ...changeFeatureFlags(),
    ...{ FAVORITE_EVENTS_ENABLED: false, QUICK_BET: true, LANDING_APP: true },
  });
  expect(findIdleFlags('CASHOUT, PROFILE_MAIN=off,LANDING_APP=on,')).toEqual(['LANDING_APP']);
  expect(findWrongFlags('CASHOUT, PROFILE_MAIN=off,LANDING_APP=on,')).toBeUndefined();
  expect(findWrongFlags('CASHOUT,CASH_OUT,QUICK_BET=of')).toMatch(/: CASH_OUT, QUICK_BET=of\. .*\bCASHOUT\b/);
});

it.each(['off', ' off', 'OFF', 'false', 'False ', 'no', '0'])(
  'turns a flag off by the value "%s", which a web server may have added to the page',
  (state) => expect(changeFeatureFlags(`SHARE_EVENT=${state}`).SHARE_EVENT).toBe(false),
);

it.each([
  ['CASHOUT', 'NEW_BET_HISTORY'],
  ['PROFILE_MAIN=off', 'NAVIGATION_REWORK=off'],
  ['NAVIGATION_REWORK=off', 'PROFILE_MAIN=off'],
  ['NEW_EVENTS_ENDPOINT', 'ENTITY_TAGS_ENABLED'],
])('%s also sets %s, unless the text says otherwise', (change, consequence) => {
  expect(changeFeatureFlags(change)).toEqual(changeFeatureFlags(`${change},${consequence}`));
  const [name = '', state] = consequence.split('=');
  const opposite = state ? name : `${name}=off`;
  expect(changeFeatureFlags(`${change},${opposite}`)).toMatchObject({ [name]: !!state });
});

it("keeps values that a new configuration doesn't define, but replaces all flags together", () => {
  const { dispatch, getState } = start();
  const { setConfig } = configProviderActions;
  dispatch(setConfig({ config: { WEB_URL: 'https://a.example', FEATURE_FLAGS: { CASHOUT: true } } }));
  dispatch(
    setConfig({ config: { ...globalConfig, WEB_URL: undefined, FEATURE_FLAGS: { QUICK_BET: true } } }),
  );

  expect(selectConfig(getState())).toMatchObject({
    BASKET_SUCCESS_SWITCH_DELAY: 2000,
    CAPTCHA_PROVIDER: 'GOOGLE',
    WEB_URL: 'https://a.example',
  });
  expect(selectFeatureFlags(getState())).toEqual({ QUICK_BET: true });
});

it('returns the address of the balance stream only if there is an account', () => {
  const { dispatch, getState } = start();
  dispatch(configProviderActions.setConfig({ config: { API_URL: '/api' } }));
  expect(selectSseConfiguration(getState(), 'a/b')).toBe('/api/accounts/a%2Fb/updates');
  expect(selectSseConfiguration(getState(), '')).toBeUndefined();
});

it.each([
  ['https://sandbox.stage.example', 'sandbox'],
  ['https://stage.example', 'stage'],
  ['https://api.example', 'prod'],
  ['', 'none'],
  [undefined, 'none'],
])('recognises the environment of the address %s', (address, environment) => {
  globalConfig.API_URL = address;
  expect(getEnv()).toBe(environment);
  expect(getApiUrl()).toBe(address ?? '');
});
