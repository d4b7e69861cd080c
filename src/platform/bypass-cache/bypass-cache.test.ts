import { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { bypassCache } from './index.web';

const request: InternalAxiosRequestConfig = {
  method: 'get',
  url: 'https://server.test/bets',
  headers: new AxiosHeaders({ Accept: 'application/json' }),
};

it('asks past the browser’s copy, in a way that other origins needn’t allow first', async () => {
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  await bypassCache(request);
  const sent = ask.mock.lastCall?.[0] as Request;
  expect(sent.cache).toBe('no-cache');
  expect([...sent.headers.keys()]).toEqual(['accept']);
});

it('takes an answer without content that has a body, as browsers have it', async () => {
  const answer = new Response(null, { status: 204 });
  Object.defineProperty(answer, 'body', { value: new Blob([]).stream() });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer);
  expect(await bypassCache({ ...request, onDownloadProgress: () => {} })).toMatchObject({
    status: 204,
    data: '',
  });
});
