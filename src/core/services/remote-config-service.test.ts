import { buildConfig } from '@/platform/build-config';
import { RemoteConfigService } from './remote-config-service';

const request = jest.spyOn(globalThis, 'fetch');

const start = (address: string, respond: typeof fetch) => {
  buildConfig.REMOTE_CONFIG_URL = address;
  request.mockReset().mockImplementation(respond);
  return new RemoteConfigService();
};
const answerWith =
  (body: string, status = 200) =>
  () =>
    Promise.resolve(new Response(body, { status }));

it('loads the remote configuration once per start', async () => {
  const record = answerWith('{"AvailableVersion":"1.5.0","DownloadAppURL":7}');
  const service = start('https://config.test/record', record);
  await Promise.all([service.init(), service.init()]);
  await service.init();
  expect(request).toHaveBeenCalledTimes(1);
  expect([service.getValue('AvailableVersion'), service.getValue('DownloadAppURL')]).toEqual([
    '1.5.0',
    undefined,
  ]);
});

it.each([
  ['an error status', answerWith('{"AvailableVersion":"1.5.0"}', 500)],
  ['an HTML page', answerWith('<html>')],
  ['null', answerWith('null')],
  ['no connection', () => Promise.reject(new TypeError('Failed'))],
])('starts without the remote configuration after a failed request: %s', async (_, respond) => {
  const service = start('/record', respond);
  await service.init();
  expect(request).toHaveBeenCalledTimes(1);
  expect(service.getValue('AvailableVersion')).toBeUndefined();
});

it("starts after three seconds if the configuration server doesn't respond", async () => {
  jest.useFakeTimers();
  const service = start(
    '/record',
    (_, { signal } = {}) =>
      new Promise((_resolve, reject) =>
        signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
      ),
  );
  const ready = service.init();
  await jest.advanceTimersByTimeAsync(3000);
  await ready;
  jest.useRealTimers();
});

it.each(['http://config.test/record', '//config.test/record', ''])(
  'requests no remote configuration from the unsafe address %j',
  async (address) => {
    await start(address, answerWith('{}')).init();
    expect(request).not.toHaveBeenCalled();
  },
);

it('accepts an HTTP address for the remote configuration in development only', async () => {
  buildConfig.DEVELOPMENT = 'yes';
  await start('http://10.0.2.2:4100/record', answerWith('{}')).init();
  expect(request).toHaveBeenCalled();
});
