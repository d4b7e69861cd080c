import type { EventProbability, EventRecord, Sandbox } from '..';
import { openUpdates, startTestSandbox, stopTestSandboxes } from './testing';

afterEach(stopTestSandboxes);

function topLiveMatch({ world }: Sandbox) {
  const [event] = world.events({ live: true, top: true }, 'en');
  const market = event?.probabilities?.markets[0];
  const odd = market?.probabilities[0];
  if (!event || !market || !odd) throw new Error('No top match is live');
  return {
    eventId: event.id,
    marketId: market.marketId,
    oddsInMarket: market.probabilities.length,
    setOdd: (value: number) => world.setOdd(event.id, odd.outcomeTypeId, value, odd.parameters),
  };
}

const isSettled = ({ tradingStatus }: EventProbability) => tradingStatus === 'PROBABILITY_SETTLED';

async function parseNext(nextMessage: () => Promise<string | undefined>) {
  const message = await nextMessage();
  if (message === undefined) throw new Error('The stream has ended');
  return JSON.parse(message);
}

describe('update stream', () => {
  it('sends a changed odd with its whole market, and sends missed changes once after a reconnect', async () => {
    const sandbox = await startTestSandbox();
    const match = topLiveMatch(sandbox);
    const before = await openUpdates(sandbox, 'locale=en&cursor=null&top=true');
    match.setOdd(3.1);
    const { cursor, ...message } = await parseNext(before);
    expect(message).toEqual({
      probabilities: expect.objectContaining({
        eventId: match.eventId,
        markets: [
          {
            marketId: match.marketId,
            probabilities: expect.objectContaining({ length: match.oddsInMarket }),
          },
        ],
      }),
    });

    sandbox.faults.dropStreams();
    expect(await before()).toBeUndefined();
    match.setOdd(3.2);
    sandbox.world.setEventStatus(match.eventId, 'EVENT_SUSPENDED');

    const after = await openUpdates(sandbox, `locale=en&top=true&cursor=${encodeURIComponent(cursor)}`);
    match.setOdd(3.3);
    expect(Object.keys(await parseNext(after))).toEqual(['cursor', 'probabilities']);
    expect(await parseNext(after)).toMatchObject({
      event: { status: 'EVENT_SUSPENDED', outcomesCount: null },
    });
    const latest = await parseNext(after);
    expect(latest.probabilities.markets[0].probabilities[0].odd).toBe(3.3);
  });

  it('continues from the cursor that came with a list', async () => {
    const sandbox = await startTestSandbox();
    const list = await fetch(`${sandbox.address}/api/events?live=true&with-cursor=true`);
    const match = topLiveMatch(sandbox);
    match.setOdd(4.4);
    const cursor = encodeURIComponent(list.headers.get('x-cursor') ?? '');
    const updates = await openUpdates(sandbox, `cursor=${cursor}`);
    expect(await parseNext(updates)).toMatchObject({ probabilities: { eventId: match.eventId } });
  });

  it('asks a client with an unknown cursor to reload, but only once', async () => {
    const sandbox = await startTestSandbox();
    const match = topLiveMatch(sandbox);
    const first = await parseNext(await openUpdates(sandbox, 'cursor=from-before-a-restart'));
    expect(first).toEqual({ cursor: expect.any(String), reload_info: { id: expect.any(String) } });

    const again = await openUpdates(
      sandbox,
      `cursor=from-before-a-restart&reload-ids-to-skip=7,${first.reload_info.id}`,
    );
    match.setOdd(2.2);
    expect(await parseNext(again)).toHaveProperty('probabilities');
  });

  it('removes an ended match from the lists of top matches', async () => {
    const sandbox = await startTestSandbox();
    const updates = await openUpdates(sandbox, 'cursor=null&top=true');
    sandbox.world.setEventStatus(topLiveMatch(sandbox).eventId, 'EVENT_ENDED');
    expect(await parseNext(updates)).toMatchObject({ event: { status: 'EVENT_ENDED', top: false } });
  });

  it('reports removed odds and markets, so that clients have exactly the current ones', async () => {
    const sandbox = await startTestSandbox();
    const { world, clock, address } = sandbox;
    const path = '/events/1002';
    const response = await fetch(`${address}/api${path}?with-cursor=true`);
    const { probabilities: odds }: EventRecord = await response.json();
    const known = new Map(odds?.markets.map((market) => [market.marketId, market]));
    const cursor = encodeURIComponent(response.headers.get('x-cursor') ?? '');
    // Let the first half of the match end before the client asks for updates, because markets about this half are then
    // removed.
    clock.advance(40 * 60_000);
    const updates = await openUpdates(sandbox, `cursor=${cursor}`, `${path}/probabilities/updates`);
    const { probabilities } = await parseNext(updates);

    const gone: EventProbability[] = [];
    for (const market of probabilities.markets) {
      if (market.originalCategoryExcluded) known.delete(market.marketId);
      else known.set(market.marketId, market);
      gone.push(...market.probabilities.filter(isSettled));
    }
    const withoutSettled = [...known.values()].map(({ marketId, probabilities }) => [
      marketId,
      probabilities.filter((odd) => !isSettled(odd)),
    ]);
    const now = world.probabilities(1002)?.markets.map((market) => [market.marketId, market.probabilities]);
    expect(Object.fromEntries(withoutSettled)).toEqual(Object.fromEntries(now ?? []));
    expect(gone).not.toEqual([]);
    expect(known.size).toBeLessThan(odds?.markets.length ?? 0);
  });

  it('sends all odds of a single event, including those that lists leave out', async () => {
    const sandbox = await startTestSandbox();
    const { world } = sandbox;
    world.freeze();
    const updates = await openUpdates(sandbox, 'cursor=null', '/events/1002/probabilities/updates');
    world.setOdd(1001, 1021, 9);
    world.setOdd(1002, 1101, 3.3);
    const { probabilities } = await parseNext(updates);
    expect(probabilities).toMatchObject({ eventId: 1002, markets: [{ marketId: 110 }] });
  });
});
