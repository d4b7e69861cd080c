import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { buildConfig } from '@/platform/build-config';
import { ApiService } from './api-service';

const mockAdapter = jest.fn();
jest.mock('axios', () => {
  const actual = jest.requireActual('axios');
  const create = (defaults: object) =>
    actual.create({ ...defaults, adapter: (request: unknown) => mockAdapter(request) });
  return { ...actual, __esModule: true, default: { ...actual, create } };
});

const respondWith = (status: number, data: string) => (config: InternalAxiosRequestConfig) =>
  Promise.resolve({ status, data, config, statusText: '', headers: {} });

const send = async (fields?: Record<string, string>) => {
  const { send } = await new ApiService().request('/token', 'post', fields);
  return send();
};

it("sends an encoded form with the app's credentials", async () => {
  Object.assign(buildConfig, { CLIENT_ID: 'quelmar', CLIENT_SECRET: 's' });
  mockAdapter.mockImplementation(respondWith(200, '{"access_token":"a"}'));
  expect(await send({ code: "a b!'()*~&=", refresh_token: '' })).toEqual({ access_token: 'a' });
  const request: InternalAxiosRequestConfig = mockAdapter.mock.lastCall?.[0];
  expect(request.data).toBe('code=a%20b%21%27%28%29%2A~%26%3D&refresh_token=');
  expect(request.headers.toJSON()).toMatchObject({
    Authorization: 'Basic cXVlbG1hcjpz',
    'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8',
  });
});

it.each([
  [
    'a refusal',
    respondWith(400, '{"error":"invalid_grant"}'),
    { response: { error: 'invalid_grant' }, error: 'status code 400' },
  ],
  ['a refusal without JSON', respondWith(502, '<html>'), { response: '<html>', error: 'status code 502' }],
  [
    'an HTML page instead of JSON',
    respondWith(200, '<html>'),
    { response: '<html>', error: expect.any(SyntaxError) },
  ],
  ['no connection', () => Promise.reject(new AxiosError('down')), { error: expect.any(AxiosError) }],
])('rejects a request for tokens with the details of the failure: %s', async (_name, respond, failure) => {
  mockAdapter.mockImplementation(respond);
  await expect(send()).rejects.toEqual({ cause: 'error', ...failure });
});

it('lets the caller cancel a request for tokens', async () => {
  mockAdapter.mockImplementation(
    ({ signal }) =>
      new Promise((_, reject) => signal.addEventListener('abort', () => reject(new axios.CanceledError()))),
  );
  const request = await new ApiService().request('/token', 'post');
  const outcome = request.send();
  request.abort();
  await expect(outcome).rejects.toMatchObject({ cause: 'abort' });
});
