import { buildConfig } from '@/platform/build-config';
import { basicAuthToken, req2url } from './form-request';

it.each([
  [undefined, '/token'],
  [{ code: null, state: undefined }, '/token'],
  [{ read: false, offset: 0, code: '' }, '/token?read=false&offset=0&code='],
  [{ 'a b': 'c d', ids: [1, 2] }, '/token?a%20b=c%20d&ids=1%2C2'],
  [{ from: new Date('2024-05-01T00:00:00+03:00') }, '/token?from=2024-04-30T21%3A00%3A00.000Z'],
])('adds the fields %j to the address', (fields, address) => {
  expect(req2url('/token', fields)).toBe(address);
});

it.each([
  [{ CLIENT_ID: 'quelmar', CLIENT_SECRET: 'пароль' }, 'cXVlbG1hcjrQv9Cw0YDQvtC70Yw='],
  [{ CLIENT_ID: 'quelmar', CLIENT_SECRET: undefined }, 'cXVlbG1hcjo='],
])('encodes the credentials of %j', (build, credentials) => {
  Object.assign(buildConfig, build);
  expect(basicAuthToken()).toBe(credentials);
});
