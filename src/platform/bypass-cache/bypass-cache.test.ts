import { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { bypassCache } from './index.web';

const request: InternalAxiosRequestConfig = {
  method: 'get',
  url: 'https://server.test/bets',
  headers: new AxiosHeaders({ Accept: 'application/json' }),
};

it("doesn't let browsers store responses, and adds no headers, because other origins may not allow them", async () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  await bypassCache(request);
  const sent = fetchMock.mock.lastCall?.[0] as Request;
  expect(sent.cache).toBe('no-store');
  expect([...sent.headers.keys()]).toEqual(['accept']);
});

it('accepts a 204 response that has a body, as in Chromium', async () => {
  const response = new Response(null, { status: 204 });
  Object.defineProperty(response, 'body', { value: new Blob([]).stream() });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
  expect(await bypassCache({ ...request, onDownloadProgress: () => {} })).toMatchObject({
    status: 204,
    data: '',
  });
});
