import { original } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
import { toIdsArray } from '@/core/store';
import { EventStatus } from '@/core/wire';
import { mergeEvent } from './merge-event';
import { createAge, isLate } from './odds-age';
import type { EventsState } from './state';

/** The stored event itself: a draft of it would be slow to compare, and no part of another record. */
export const getStoredEvent = ({ events }: EventsState, id: number) => original(events.entries)?.[id];

/** What outcomes are named by. */
const NAMES = ['competitors', 'homeCompetitorIds', 'eventType'] satisfies (keyof Event)[];

/** The moment is that of the odds, if the event brings any. */
export const storeEvent = (state: EventsState, fresh: Event, moment: number) => {
  const { entries, oddsAges, lastProbabilitiesVersion } = state.events;
  const { id, probabilities } = fresh;
  const stored = getStoredEvent(state, id);
  const known = stored?.probabilities;
  const age = original(oddsAges)?.[id];
  const areOddsLate =
    !!age &&
    !!known &&
    known !== probabilities &&
    // An answer from a pause has none, and no time of theirs.
    (probabilities
      ? isLate({ ...age, probabilities: known }, probabilities, moment)
      : moment < age.knownSince);

  const merged = mergeEvent(stored, areOddsLate ? { ...fresh, probabilities: known } : fresh);
  entries[id] = merged;
  if (merged.probabilities !== known) oddsAges[id] = createAge(moment);
  // The same odds once more are as new as the answer that confirms them.
  else if (age && !areOddsLate && moment > age.knownSince) oddsAges[id] = { ...age, knownSince: moment };

  if (stored && NAMES.some((field) => stored[field] !== merged[field])) delete lastProbabilitiesVersion[id];
};

/** An answer's odds, but for the markets that a stream has told. */
const addTold = (
  answer: Event['probabilities'],
  stored: Event['probabilities'],
  toldMarkets: readonly number[],
): Event['probabilities'] => {
  const told = stored?.markets.filter(({ marketId }) => toldMarkets.includes(marketId)) ?? [];
  if (!stored || told.length === 0) return answer;
  const isTold = toIdsArray(told, 'marketId');
  const others = answer?.markets.filter(({ marketId }) => !isTold.includes(marketId)) ?? [];
  return { ...stored, markets: [...others, ...told] };
};

/** The event as an answer has it, but for what a stream has told since that was asked for. */
export const storeAnswer = (state: EventsState, answer: Event, moment: number) => {
  const stored = getStoredEvent(state, answer.id);
  const { event = 0, statistics = 0 } = original(state.events.newsMoments)?.[answer.id] ?? {};
  let fresh = answer;
  if (stored && moment < event) {
    // Of these the event itself doesn't tell.
    const { probabilities, outcomesCount } = answer;
    fresh = { ...stored, probabilities, outcomesCount, statistics: answer.statistics };
  }
  if (stored && moment < statistics) fresh = { ...fresh, statistics: stored.statistics };
  const resumption = state.events.resumed[answer.id];
  if (!resumption || answer.status === EventStatus.Suspended || moment < resumption.moment) {
    storeEvent(state, fresh, moment);
    return;
  }
  // However much the stream has told meanwhile: the other odds are from before the pause.
  const probabilities = addTold(answer.probabilities, stored?.probabilities, resumption.toldMarkets);
  const { knownSince = 0 } = state.events.oddsAges[answer.id] ?? {};
  storeEvent(state, { ...fresh, probabilities }, Math.max(moment, knownSince));
  delete state.events.resumed[answer.id];
};
