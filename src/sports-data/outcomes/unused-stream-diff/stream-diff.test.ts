import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { EventProbabilityTradingStatus } from '@/core/wire';
import type { EventOutcomes } from '../../vocabulary/outcome-types';
import { applyOutcomesDiff, computeOutcomesDiff } from '../diff';
import { EMPTY_OUTCOMES } from '../empty-outcomes';
import { HOME, OVER, odd, reference, SCORER, SCORES, TOTAL, UNDER, WINNER } from '../testing/event';
import { handleStreamUpdatesV2 } from './handle-stream-updates';

const { Trading, Suspended, Settled } = EventProbabilityTradingStatus;

const applyMessage = (
  stored: EventOutcomes,
  probabilities: EventProbability[],
  market: Partial<EventProbabilityMarket> = {},
) =>
  handleStreamUpdatesV2({
    ...reference,
    vMarketIdsByMarket: { 1: [WINNER, TOTAL, SCORER] },
    prevOutcomes: stored,
    eventMarkets: [{ marketId: 1, probabilities, ...market }],
  });

const fetchAll = (probabilities: EventProbability[]) => {
  const diff = computeOutcomesDiff({
    ...reference,
    prevOutcomes: EMPTY_OUTCOMES,
    eventMarkets: [{ marketId: 1, probabilities }],
  });
  return diff ? applyOutcomesDiff(undefined, diff) : EMPTY_OUTCOMES;
};

const shown = ({ categories, markets }: EventOutcomes) => ({ categories, markets });

const odds = [odd(OVER, '2.5'), odd(UNDER, '2.5'), odd(HOME, null), odd(SCORES, '7')];

it('returns the same outcomes as a response with the whole event', () => {
  const statuses = [Trading, Suspended, Settled, Trading];
  let current = odds;
  let outcomes = EMPTY_OUTCOMES;
  for (let step = 0; step < 100; step++) {
    const place = (step * 7) % current.length;
    const tradingStatus = statuses[(step * 5 + (step >> 2)) % 4] ?? Trading;
    current = current.map((old, index) => (index === place ? { ...old, odd: 1 + step, tradingStatus } : old));
    const diff = applyMessage(outcomes, step ? current.slice(place, place + 1) : current);
    outcomes = diff ? applyOutcomesDiff(outcomes, diff) : outcomes;
    expect(shown(outcomes)).toEqual(shown(fetchAll(current)));
  }
});

it('keeps everything that the message does not contain', () => {
  const stored = fetchAll(odds);
  expect(applyMessage(stored, [])).toBeNull();
  expect(applyMessage(stored, [odd(SCORES, '8')])).toBeNull();
  expect(applyMessage(stored, [odd(HOME, null, 3)])).toEqual({
    newMarkets: {},
    deletedMarketsIds: new Set(),
    changedMarkets: {
      [WINNER]: { statusChanged: false, changedOutcomes: { [HOME]: expect.objectContaining({ odd: 3 }) } },
    },
  });
});

it('removes excluded markets, and outcomes that no longer belong to a virtual market', () => {
  const stored = fetchAll(odds);
  const excluded = applyMessage(stored, [], { originalCategoryExcluded: true });
  expect(excluded && applyOutcomesDiff(stored, excluded)).toEqual(EMPTY_OUTCOMES);
  const displaced = applyMessage(stored, [{ ...odd(OVER, '2.5'), virtualMarketId: null }]);
  expect(displaced?.changedMarkets[TOTAL]?.changedOrder).toEqual(['101:PARAMETER_VALUE:2.5']);
});
