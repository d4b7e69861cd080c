import type { EventProbability } from '@/api/models/odds';
import { EventProbabilityTradingStatus } from '@/core/wire';
import type { EventOutcomes } from '../../vocabulary/outcome-types';
import { EMPTY_OUTCOMES } from '../empty-outcomes';
import type { OutcomesSource } from '../outcomes-source';
import { HOME, OVER, odd, reference, SCORER, SCORES, TOTAL, UNDER, WINNER } from '../testing/event';
import { applyOutcomesDiff, computeOutcomesDiff } from '.';

const { Trading, Suspended, Settled } = EventProbabilityTradingStatus;
/** Updates the stored outcomes with the odds of a new response, in the same way as the store. */
const applyResponse = (
  stored: EventOutcomes,
  odds: EventProbability[],
  changed: Partial<OutcomesSource> = {},
) => {
  const diff = computeOutcomesDiff({
    ...reference,
    prevOutcomes: stored,
    // Copy the odds, because every response creates new objects.
    eventMarkets: [{ marketId: 1, probabilities: structuredClone(odds) }],
    ...changed,
  });
  return { diff, outcomes: diff ? applyOutcomesDiff(stored, diff) : stored };
};

const namesOf = ({ categories, markets }: EventOutcomes) =>
  categories.flatMap(({ vMarketIds }) =>
    vMarketIds.map((id) =>
      markets[id]?.outcomesOrder.map((key) => markets[id]?.outcomesByKey[key]?.outcomeTypeData.name),
    ),
  );

const odds = [odd(OVER, '10.5'), odd(UNDER, '2.5'), odd(OVER, '2.5', 1.5), odd(HOME, null), odd(SCORES, '7')];

it('names and sorts the outcomes of an event according to the reference data', () => {
  const { outcomes } = applyResponse(EMPTY_OUTCOMES, [
    ...odds,
    odd(OVER, '3.5', 2, Settled),
    odd(SCORES, '8'),
    { ...odd(HOME, '1'), virtualMarketId: 99 },
    { ...odd(OVER, '4.5'), outcomeTypeId: 109 },
  ]);
  expect(namesOf(outcomes)).toEqual([['Kim'], ['Home'], ['Over (2.5)', 'Over (10.5)', 'Under (2.5)']]);
  expect(outcomes.markets[TOTAL]?.tradingStatus).toBe('Trading');
});

it('changes one outcome for one changed odd, and nothing for equal odds', () => {
  const { outcomes: before } = applyResponse(EMPTY_OUTCOMES, odds);
  expect(applyResponse(before, odds).diff).toBeNull();

  const moved = [...odds.slice(0, 2), odd(OVER, '2.5', 1.6), ...odds.slice(3)];
  const { outcomes: after, diff } = applyResponse(before, moved);
  expect(diff?.changedMarkets[TOTAL]).not.toHaveProperty('changedOrder');
  expect(after.categories).toBe(before.categories);
  expect(after.markets[WINNER]).toBe(before.markets[WINNER]);

  const [old, fresh] = [before, after].map(({ markets }) => markets[TOTAL]);
  const changed = old?.outcomesOrder.filter((key) => old.outcomesByKey[key] !== fresh?.outcomesByKey[key]);
  expect(changed).toEqual(['100:PARAMETER_VALUE:2.5']);
  expect(fresh?.outcomesByKey['100:PARAMETER_VALUE:2.5']).toMatchObject({
    odd: 1.6,
    outcomeTypeData: { name: 'Over (2.5)' },
  });
});

it('closes a market when its last open outcome closes', () => {
  const { outcomes } = applyResponse(EMPTY_OUTCOMES, odds);
  const closed = odds.map((probability) =>
    probability.outcomeTypeId === HOME ? { ...probability, tradingStatus: Suspended } : probability,
  );
  expect(applyResponse(outcomes, closed).outcomes.markets[WINNER]?.tradingStatus).toBeUndefined();
});

it('lists a market only while it has outcomes', () => {
  const { outcomes: full } = applyResponse(EMPTY_OUTCOMES, odds);
  const { outcomes: withoutHome } = applyResponse(full, odds.slice(0, 3));
  expect(namesOf(withoutHome)).toEqual([['Over (2.5)', 'Over (10.5)', 'Under (2.5)']]);
  expect(withoutHome.markets[SCORER]).toBeUndefined();
  expect(namesOf(applyResponse(withoutHome, odds).outcomes)).toEqual(namesOf(full));
});

it('restores the old position of an outcome that returns, if the market has no order of its own', () => {
  const exact = ['4', '5', '6'].map((value) => odd(HOME, value));
  const keysOf = ({ markets }: EventOutcomes) => markets[WINNER]?.outcomesOrder;
  const { outcomes: all } = applyResponse(EMPTY_OUTCOMES, exact);
  const { outcomes: fewer } = applyResponse(all, exact.slice(1));
  expect(keysOf(fewer)).toHaveLength(2);
  expect(keysOf(applyResponse(fewer, exact).outcomes)).toEqual(keysOf(all));
});

it('hides outcomes until the name of their player is known, and renames them when names change', () => {
  const { outcomes: unknown } = applyResponse(EMPTY_OUTCOMES, odds, { playersMap: {} });
  expect(namesOf(unknown)).toHaveLength(2);
  const { outcomes: known } = applyResponse(unknown, odds);
  expect(namesOf(known)[0]).toEqual(['Kim']);

  const renamed = { playersMap: { 7: { id: 7, name: 'Ким' } }, forcePlayersUpdate: true };
  const moved = [...odds.slice(0, 4), odd(SCORES, '7', 5)];
  expect(namesOf(applyResponse(known, moved, renamed).outcomes)[0]).toEqual(['Ким']);
});

it('renames all outcomes if there are no stored ones', () => {
  const { outcomes } = applyResponse(EMPTY_OUTCOMES, odds);
  const playersMap = { 7: { id: 7, name: 'Ким' } };
  const { diff } = applyResponse(EMPTY_OUTCOMES, odds.slice(1), { playersMap });
  const renamed = diff ? applyOutcomesDiff(outcomes, diff) : outcomes;
  expect(namesOf(renamed)).toEqual([['Ким'], ['Home'], ['Over (2.5)', 'Under (2.5)']]);
  expect(applyResponse(renamed, odds.slice(1), { playersMap }).diff).toBeNull();
});

it('returns the same outcomes as a computation from scratch, after any sequence of responses', () => {
  let seed = 1;
  const random = (count: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % count;
  };
  const statuses = [Trading, Trading, Suspended, Settled];
  const lines = [OVER, UNDER].flatMap((type) => ['1.5', '2.5', '3.5'].map((value) => odd(type, value)));
  let current = [...lines, odd(HOME, null), odd(SCORES, '7')];
  let outcomes = EMPTY_OUTCOMES;

  for (let step = 0; step < 300; step++) {
    const place = random(current.length);
    current = current.map((probability, index) =>
      index === place
        ? { ...probability, odd: 1 + random(3), tradingStatus: statuses[random(4)] ?? Trading }
        : probability,
    );
    // For 20 steps, the server sends each outcome once. For the next 20 steps, it sends one of them twice with
    // different odds, and the app must use the later one.
    const sent = step % 40 < 20 ? current : [...current, odd(OVER, '2.5', 9)];
    outcomes = applyResponse(outcomes, sent).outcomes;
    const anew = applyResponse(EMPTY_OUTCOMES, sent).outcomes;
    expect(outcomes.categories).toEqual(anew.categories);
    expect(outcomes.markets).toMatchObject(anew.markets);
  }
});
