import { AppMetrica } from '@/platform/analytics';
import { buildConfig } from '@/platform/build-config';
import { AppMetricaService } from './app-metrica-service';

jest.mock('@/platform/analytics', () => ({ AppMetrica: { init: jest.fn(), reportEvent: jest.fn() } }));
const { init, reportEvent } = jest.mocked(AppMetrica);

beforeEach(() => {
  buildConfig.APP_METRICA_API_KEY = 'key';
  jest.resetAllMocks();
});

it('reports analytics events after the activation, and drops earlier events', async () => {
  const service = new AppMetricaService();
  await service.reportEvent('MAKE_BET');
  await service.init();
  await service.init();
  expect(init).toHaveBeenCalledTimes(1);
  await service.reportEvent('SET_SPORT', { sportId: '100' });
  await service.reportEvent('SUBMIT_PASSWORD');
  expect(reportEvent.mock.calls).toEqual([
    ['SET_SPORT', { sportId: '100' }],
    ['SUBMIT_PASSWORD', null],
  ]);
});

it.each([
  ['the analytics library can’t start', 'key'],
  ['the build has no key', undefined],
])('reports no analytics events if %s', async (_, key) => {
  buildConfig.APP_METRICA_API_KEY = key;
  init.mockRejectedValue(new Error());
  const service = new AppMetricaService();
  await service.init();
  await service.reportEvent('MAKE_BET');
  expect(reportEvent).not.toHaveBeenCalled();
});
