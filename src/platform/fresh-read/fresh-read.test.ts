import { AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { readAnew } from './index.web';

it('asks past the browser’s copy, in a way that other origins needn’t allow first', async () => {
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  const request: InternalAxiosRequestConfig = {
    method: 'get',
    url: 'https://server.test/bets',
    headers: new AxiosHeaders({ Accept: 'application/json' }),
  };
  await readAnew(request);
  const sent = ask.mock.lastCall?.[0] as Request;
  expect(sent.cache).toBe('no-cache');
  expect([...sent.headers.keys()]).toEqual(['accept']);
});
