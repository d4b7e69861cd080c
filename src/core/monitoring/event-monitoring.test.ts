const mockReport = jest.fn();
jest.mock('@/platform/monitoring', () => ({ reportMessage: (message: string) => mockReport(message) }));
jest.mock('@/platform/build-config', () => ({ buildConfig: { SENTRY_DNS: 'https://key@example.com/1' } }));

/** Starts the released app, and returns the messages that it sends to the monitoring service. */
const getReports = (random: number) => {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  jest.isolateModules(() => {
    const { eventMonitoring } = require('./event-monitoring');
    eventMonitoring.reportServerFault('wrong field');
    eventMonitoring.reportLogError('full device');
  });
  return mockReport.mock.calls.splice(0).flat();
};

afterEach(() => jest.restoreAllMocks());

it('reports wrong data from the server only in one of 50 starts, and other errors always', () => {
  Object.assign(globalThis, { __DEV__: false });
  expect(getReports(0.019)).toEqual(['wrong field', 'full device']);
  expect(getReports(0.021)).toEqual(['full device']);
});
