/*
 * Tests simulated faults with real HTTP requests to a sandbox that every test starts for itself. A
 * fault comes from the `faults` object, a scenario or a POST request, and the test then compares
 * the statuses, records or stream messages that a client gets. The order of requests matters in
 * these tests, because faults count the requests that they match.
 */
import { openUpdates, startTestSandbox, stopTestSandboxes } from './testing';

afterEach(stopTestSandboxes);

describe('simulated faults', () => {
  it('affect only as many matching requests as given', async () => {
    const { address, faults } = await startTestSandbox();
    const statusOf = async (path: string) => (await fetch(address + path)).status;

    // The first request below has another path, so it doesn't use up one of the two times. The
    // requests for `live` and `line` do, and the third matching one gets through.
    faults.add({ path: '/api/sports-counters/*', status: 503, code: 'SERVER_ERROR', times: 2 });
    expect(await statusOf('/api/sports')).toBe(200);
    const refused = await fetch(`${address}/api/sports-counters/live`);
    expect(refused.status).toBe(503);
    expect(await refused.json()).toEqual({ errors: [expect.objectContaining({ code: 'SERVER_ERROR' })] });
    expect(await statusOf('/api/sports-counters/line')).toBe(503);
    expect(await statusOf('/api/sports-counters/live')).toBe(200);

    // Without `path` and `times`, the fault hits all API requests until `clear` is called.
    faults.add({ status: 401 });
    expect(await statusOf('/api/sports')).toBe(401);
    faults.clear();
    expect(await statusOf('/api/sports')).toBe(200);
  });

  it('affect every second request, and can be part of a scenario', async () => {
    const { address, faults } = await startTestSandbox({ scenario: 'counters-fail' });
    const statusOf = async (path: string) => (await fetch(address + path)).status;
    expect(await statusOf('/api/sports-counters/live')).toBe(503);
    expect(await statusOf('/api/sports-counters/live')).toBe(200);

    // The fault counts matching requests from 1 and applies when the count is divisible by 2: the
    // first passes, the second fails, the third passes.
    faults.add({ path: '/api/sports', status: 500, every: 2 });
    const statuses = [
      await statusOf('/api/sports'),
      await statusOf('/api/sports'),
      await statusOf('/api/sports'),
    ];
    expect(statuses).toEqual([200, 500, 200]);
  });

  it('can be added over HTTP', async () => {
    const { address } = await startTestSandbox();
    const set = await fetch(`${address}/sandbox/faults?path=/api/sports&status=500&times=1`, {
      method: 'POST',
    });
    expect(set.status).toBe(204);
    expect((await fetch(`${address}/api/sports`)).status).toBe(500);
    expect((await fetch(`${address}/api/sports`)).status).toBe(200);
  });

  it('remove a field from one record or from all records', async () => {
    const { address, faults } = await startTestSandbox();
    // Returns a type for each item, 'undefined' where the name is missing, so that lists can be
    // compared by position.
    const names = async () => {
      const { items } = await (await fetch(`${address}/api/events`)).json();
      return items.map(({ tournament }: { tournament: { name?: string } }) => typeof tournament.name);
    };
    const whole = await names();
    faults.add({ path: '/api/events', without: 'items.1.tournament.name', times: 1 });
    expect(await names()).toEqual(
      whole.map((type: string, index: number) => (index === 1 ? 'undefined' : type)),
    );
    await fetch(`${address}/sandbox/faults?path=/api/events&without=items.*.tournament.name&times=1`, {
      method: 'POST',
    });
    expect(new Set(await names())).toEqual(new Set(['undefined']));
    expect(await names()).toEqual(whole);
  });

  it('silence open streams, and invalidate earlier cursors', async () => {
    const sandbox = await startTestSandbox();
    const { address, faults, world } = sandbox;
    // Whatever the status was before, at least one of these two calls changes it.
    const changeTwice = () => {
      world.setEventStatus(1001, 'EVENT_SUSPENDED');
      world.setEventStatus(1001, 'EVENT_TRADING');
    };
    // Makes the changes first, then gives a message 100 milliseconds to arrive. If the stream
    // yields `undefined` instead, that doesn't count as silence.
    const isSilent = async (nextMessage: () => Promise<string | undefined>) => {
      changeTwice();
      const pause = new Promise((resolve) => setTimeout(resolve, 100, 'silence'));
      return (await Promise.race([nextMessage(), pause])) === 'silence';
    };
    faults.add({ path: '/api/events/updates', silent: true, times: 1 });
    expect(await isSilent(await openUpdates(sandbox, 'cursor=null'))).toBe(true);
    const updates = await openUpdates(sandbox, 'cursor=null');
    changeTwice();
    expect(await updates()).toBeDefined();
    faults.silenceStreams();
    // Reads what the second change left in the stream. Otherwise it would win the race in
    // `isSilent`.
    await updates();
    expect(await isSilent(updates)).toBe(true);

    const getPosition = async () =>
      (await fetch(`${address}/api/events?with-cursor=true`)).headers.get('x-cursor') ?? '';
    const statusFrom = async (cursor: string) =>
      (await fetch(`${address}/api/events/updates?cursor=${encodeURIComponent(cursor)}`)).status;
    const position = await getPosition();
    expect(await statusFrom(position)).toBe(200);
    faults.refuseCursors();
    // The elements are evaluated in order: the cursor from before the refusal gets 410, while one
    // fetched afterwards works.
    expect([await statusFrom(position), await statusFrom(await getPosition())]).toEqual([410, 200]);
  });

  it('put one invalid message into a stream, which then continues', async () => {
    const sandbox = await startTestSandbox();
    const nextMessage = await openUpdates(sandbox, 'cursor=null');
    sandbox.faults.garbleStreams();
    const nonsense = await nextMessage();
    // The fallback is valid JSON, so a missing message fails the test instead of passing as
    // nonsense.
    expect(() => JSON.parse(nonsense ?? '{}')).toThrow(SyntaxError);
    const [event] = sandbox.world.events({ live: true }, 'en');
    sandbox.world.setEventStatus(event?.id ?? 0, 'EVENT_SUSPENDED');
    expect(JSON.parse((await nextMessage()) ?? '')).toHaveProperty('event');
  });
});
