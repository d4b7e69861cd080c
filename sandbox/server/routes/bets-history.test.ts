/*
 * Checks the list of placed bets and the statistics of running ones. Two tests read the ready-made
 * history of the `full` scenario, page by page through `readAll`, and compare it with what the
 * filters return. The last one places a bet itself and follows it until its match has ended.
 */
import type { BetRecord } from '../..';
import { signIn, startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

type SendRequest = ReturnType<typeof signIn>['request'];

/**
 * Uses the number of bets read so far as the next offset, until a page says that there are no
 * more. With `limit=4` it asks for the offsets 0, 4, 8 and so on. `query` comes last, so it can
 * add filters and a limit.
 */
async function readAll(request: SendRequest, query = ''): Promise<BetRecord[]> {
  const bets: BetRecord[] = [];
  for (;;) {
    const page = await (await request(`/bets?locale=en&offset=${bets.length}&${query}`)).json();
    bets.push(...page.items);
    if (!page.hasMore) return bets;
  }
}

/**
 * Returns the set of distinct values, not a number. Callers look at its size.
 */
const countBy = (bets: BetRecord[], field: 'betType' | 'status' | 'gameVendor') =>
  new Set(bets.map((bet) => bet[field]));

describe('bet history', () => {
  it('contains bets of each kind that agree with the results of their matches', async () => {
    const sandbox = await startTestSandbox({ scenario: 'full' });
    const { user, request } = signIn(sandbox);
    const { balance } = sandbox.world.account(user.accountId) ?? {};
    const bets = await readAll(request);
    // Repeated ids would also show that two pages overlap.
    expect(new Set(bets.map(({ id }) => id)).size).toBe(bets.length);
    // The timestamps sort correctly as text, so the reversed order is newest first.
    expect(bets.map(({ timestamp }) => timestamp)).toEqual(
      bets
        .map(({ timestamp }) => timestamp)
        .sort()
        .reverse(),
    );
    expect(countBy(bets, 'betType').size).toBe(3);
    expect(countBy(bets, 'status').size).toBe(6);
    expect(countBy(bets, 'gameVendor').size).toBe(6);
    expect(bets.filter(({ appliedCouponId }) => appliedCouponId)).toHaveLength(3);
    // Bets without outcomes count as 0 here, because the field is optional.
    expect(Math.max(...bets.map(({ outcomes: all = [] }) => all.length))).toBe(12);

    const outcomes = bets.flatMap((bet) => bet.outcomes ?? []);
    const competitorsOf = ({ event }: (typeof outcomes)[number]) => event?.competitors ?? [];
    expect(outcomes.some(({ live }) => live)).toBe(true);
    expect(outcomes.some(({ parameters }) => parameters[0]?.type === 'PARAMETER_PLAYER_ID')).toBe(true);
    expect(outcomes.some((outcome) => competitorsOf(outcome).length === 4)).toBe(true);
    expect(outcomes.some((outcome) => competitorsOf(outcome).some(({ name }) => name.length > 20))).toBe(
      true,
    );

    const winners = bets.flatMap(({ status, outcomes: all = [] }) =>
      all.filter(({ outcomeTypeId }) => status !== 'CURRENT' && outcomeTypeId === 1021),
    );
    expect(winners.length).toBeGreaterThan(0);
    for (const { status, event } of winners) {
      const { homeScore = 0, awayScore = 0 } = event?.basicStatistics?.currentScore ?? {};
      if (status === 'WIN' || status === 'LOST') expect(status === 'WIN').toBe(homeScore > awayScore);
    }
    // Reading the history must not move any money.
    expect(sandbox.world.account(user.accountId)?.balance).toBe(balance);
    expect(await readAll(signIn(sandbox, 1).request)).toEqual([]);
  });

  it('can be filtered by status, type, game and day', async () => {
    const { request } = signIn(await startTestSandbox({ scenario: 'full' }));
    const all = await readAll(request);
    // Filters the complete history locally and expects the server to return the same bets in the
    // same order. The part must not be empty, because otherwise a filter that matches nothing
    // would pass. The query is included to identify a failure.
    const expectPart = async (query: string, matches: (bet: BetRecord) => boolean) => {
      const part = all.filter(matches);
      expect([query, part.length > 0]).toEqual([query, true]);
      expect(await readAll(request, query)).toEqual(part);
    };
    // `COMPUTED` isn't a status of a bet. It stands for all statuses except `CURRENT`.
    await expectPart('status=COMPUTED', ({ status }) => status !== 'CURRENT');
    // The small limit makes `readAll` ask for further pages, so the filters have to hold beyond
    // the first one.
    await expectPart('status=WON&game-vendor=SPORTSBOOK&limit=4', (bet) => {
      return bet.status === 'WON' && bet.gameVendor === 'SPORTSBOOK';
    });
    await expectPart('types=EXPRESS&types=SYSTEM', ({ betType }) => betType !== 'ORDINAR');

    const isEarly = ({ timestamp }: BetRecord) => timestamp.includes('T00:10');
    const early = all.find(isEarly) as BetRecord;
    const from = `created-from=${early.timestamp}`;
    const until = new Date(Date.parse(early.timestamp) + 999).toISOString();
    // With both limits at the same moment, the bet placed at that moment is still found, so both
    // are inclusive.
    await expectPart(`${from}&created-to=${early.timestamp}`, ({ id }) => id === early.id);
    await expectPart(from, ({ timestamp }) => timestamp >= early.timestamp);
    expect((await request(`/bets?created-to=${until}&status=GONE`)).status).toBe(400);
  });

  it('shows a new bet as running, then as settled', async () => {
    const sandbox = await startTestSandbox();
    const { world, address } = sandbox;
    // Odds and scores must stand still. The bet below accepts no change of odds, and the result
    // depends on the score of 2:1.
    world.freeze();
    const { user, request } = signIn(sandbox, 2);
    world.setOdd(1001, 1021, 1.5);
    const outcome = { outcomeCompositeId: { eventId: 1001, outcomeTypeId: 1021 }, coefficient: 1.5 };
    const item = { outcomes: [outcome], systemSize: 0, bet: 100, betType: 'ORDINAR', bonusWallet: false };
    await request('/bets', 'POST', { accountId: user.accountId, saveAny: 'NEVER', items: [item] });
    const readStatistics = async () => (await (await request('/bets-statistics')).json()).items;
    expect(await readStatistics()).toEqual([{ betType: 'ORDINAR', amount: 100, count: 1 }]);
    // The stake is known at once, but the amount stays 0 until the bet is settled.
    const [running] = await readAll(request, 'status=CURRENT');
    expect(running).toMatchObject({ bet: 100, amount: 0, coefficient: 1.5 });
    expect(running?.outcomes?.[0]).toMatchObject({
      live: true,
      event: {
        competitors: [
          { name: 'Almaty', home: true },
          { name: 'Prague', home: false },
        ],
        basicStatistics: { currentScore: { homeScore: 2, awayScore: 1 } },
      },
    });

    // Only settled bets are removed, so the running one survives this request. The same request
    // empties the history further down, after the match has ended.
    await request('/bets', 'DELETE');
    expect(await readAll(request)).toHaveLength(1);
    // Ending the match at 2:1 settles the bet on the home team as won. It pays 100 × 1.5 = 150.
    world.setEventStatus(1001, 'EVENT_ENDED');
    expect(await readAll(request, 'status=WON')).toMatchObject([{ id: running?.id, amount: 150 }]);
    expect(await readStatistics()).toEqual([]);
    await request('/bets', 'DELETE');
    expect(await readAll(request)).toEqual([]);

    expect((await fetch(`${address}/api/bets`)).status).toBe(401);
    expect((await request(`/bets?account-id=${world.users()[0]?.accountId}`)).status).toBe(404);
  });
});
