import { basketOutcome as basketOutcomeRecord } from '@/api/models/basket';
import { bet, betsStatisticsItem } from '@/api/models/bets';
import { event } from '@/api/models/events';
import { tournament as tournamentRecord } from '@/api/models/tournaments';
import { basketOutcome } from './basket-outcome';
import { accumulator, singleBet } from './bets';
import { liveEvent, tournament, upcomingEvent } from './events';

/** Fields of a match that are empty in the responses of some servers. */
const NOTHING = { comment: '', comments: [], score: null, sources: [], basicStatistics: null, tags: null };

const { eventId: _, ...probability } = basketOutcome.probability;

it.each([
  ['an upcoming match', event, { ...upcomingEvent, ...NOTHING }],
  ['a live match without odds', event, { ...liveEvent, ...NOTHING, probabilities: { markets: [] } }],
  ['a tournament', tournamentRecord, tournament],
  ['an outcome in the slip', basketOutcomeRecord, { ...basketOutcome, probability }],
  ['a single bet', bet, singleBet],
  ['an accumulator', bet, accumulator],
  ['statistics without bets on systems', betsStatisticsItem, { betType: 'SYSTEM', amount: 0, count: 0 }],
])('reads samples without losing a field: %s', (_name, read, sample) => {
  expect(read(sample)).toMatchObject(sample);
});
