import { eventsProviderActions, reducer } from '@/sports-data/events/store/slice';
import { computeOutcomesDiff } from '@/sports-data/outcomes/diff';
import { EMPTY_OUTCOMES } from '@/sports-data/outcomes/empty-outcomes';
import { createOdds, reference } from './event-of-200-markets';
import { compareCosts, type Row } from './measure';

const odds = createOdds();
const oddsWithOneMoved = createOdds();
for (const odd of oddsWithOneMoved[100]?.probabilities.slice(0, 1) ?? []) odd.odd += 0.1;

const emptyState = reducer(undefined, { type: 'start' });

/**
 * Processes odds in the same way as the app does after a response: compares them with the stored odds, and stores the
 * changes.
 */
const store = (state: typeof emptyState, eventMarkets: typeof odds) => {
  const prevOutcomes = state.outcomes[1] ?? EMPTY_OUTCOMES;
  const outcomesDiff = computeOutcomesDiff({ ...reference, prevOutcomes, eventMarkets });
  return outcomesDiff
    ? reducer(state, eventsProviderActions.outcomesChanged({ eventId: 1, outcomesDiff }))
    : state;
};

const computeAll = () => store(emptyState, odds);
const computed = computeAll();

const walk = () => {
  let length = 0;
  for (const { probabilities } of odds) {
    for (const { parameters = [] } of probabilities) {
      for (const { value } of parameters) length += value.length;
    }
  }
  return length;
};

export const outcomesRows: Row[] = [
  {
    name: 'Time of all outcomes of 200 markets : of a walk over their records',
    measure: () => compareCosts(computeAll, walk),
    limit: 1000,
  },
  {
    name: 'Time of one changed odd of 200 markets : of all their outcomes',
    measure: () => compareCosts(() => store(computed, oddsWithOneMoved), computeAll),
    limit: 0.02,
  },
];
