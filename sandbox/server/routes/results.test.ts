import type { ResultRecord, Sandbox } from '../..';
import { startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

const request = async ({ address }: Sandbox, path: string, query: Record<string, string | number>) => {
  const response = await fetch(
    `${address}/api${path}?${new URLSearchParams(query as Record<string, string>)}`,
  );
  return response.json();
};
const idsOf = ({ items }: { items: ResultRecord[] }) => items.map(({ id }) => id);

it.each([
  ['2026-05-16T23:59:59+05:00', [4, 1, 2, 3, 1004, 1001, 1002, 1003]],
  // The day begins at midnight in the time zone of the requested date (+12:00). Matches that started earlier, such as
  // 1004, aren't returned.
  ['2026-05-17T02:00:00+12:00', [1001, 1002, 1003]],
  ['2026-05-15T12:00:00Z', []],
])('returns and counts the matches of the day that contains %s', async (date, ids) => {
  const sandbox = await startTestSandbox();
  expect(idsOf(await request(sandbox, '/event-results', { date }))).toEqual(ids);
  const counters = ids.length > 0 ? [{ id: 100, count: ids.length }] : [];
  expect(await request(sandbox, '/sports-counters/results', { date })).toEqual({ items: counters });
});

it("returns the same score as the event, and none for matches that didn't take place", async () => {
  const sandbox = await startTestSandbox({ scenario: 'cases' });
  const { world } = sandbox;
  const { items } = await request(sandbox, '/event-results', { date: new Date(world.now()).toISOString() });
  const results = new Map(items.map((item: ResultRecord) => [item.id, item]));
  const scores = [1001, 1010, 1017].map((id) => {
    const [home, away] = world.event(id, 'en')?.statistics[0]?.value.split(':').map(Number) ?? [];
    return [id, { basicStatistics: { currentScore: { homeScore: home, awayScore: away } } }];
  });
  for (const [id, result] of scores) expect(results.get(id)).toMatchObject(result as object);
  expect(results.get(1001)).toMatchObject({ completionStatus: 'LIVE' });
  expect(results.get(1010)).toMatchObject({ completionStatus: 'ENDED', liveStatistics: [] });
  expect(results.get(1007)).toMatchObject({ completionStatus: 'ENDED', basicStatistics: null });
  const partnersOf = (id: number) =>
    (results.get(id) as ResultRecord).competitors.map(({ name }) => name.split(', ').length);
  expect([partnersOf(1016), partnersOf(1022)]).toEqual([
    [2, 2],
    [1, 1, 1, 1],
  ]);
});

it('returns complete pages while new matches start', async () => {
  const sandbox = await startTestSandbox({ scenario: 'full' });
  const today = { 'scheduled-from': '2026-05-16T00:00:00Z', 'scheduled-to': '2026-05-16T23:59:59Z' };
  const query = { ...today, 'sport-ids': 105, 'include-subsports': 'true', 'page-size': 90 };
  const { bySport } = await request(sandbox, '/counters/event-results', today);
  const count = bySport.find(({ id }: { id: number }) => id === 105).count;

  const ids: number[] = [];
  let page = await request(sandbox, '/v2/event-results', query);
  expect(page.paginationKeyBackward).toBeNull();
  for (;;) {
    ids.push(...idsOf(page));
    if (!page.paginationKeyForward) break;
    sandbox.clock.advance(60_000);
    page = await request(sandbox, '/v2/event-results', { ...query, 'page-key': page.paginationKeyForward });
  }
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids.length).toBeGreaterThanOrEqual(count);

  const last = idsOf(page)[0] as number;
  const back = { ...query, 'page-key': last, 'page-key-direction': 'BACKWARD' };
  expect(idsOf(await request(sandbox, '/v2/event-results', back)).at(-1)).toBe(ids[ids.indexOf(last) - 1]);
});
