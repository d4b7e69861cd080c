import { original } from '@reduxjs/toolkit';
import type { Event } from '@/api/models/events';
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
  return { areOddsLate };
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
  const { areOddsLate } = storeEvent(state, fresh, moment);
  const { resumedAt } = state.events;
  if (!areOddsLate && answer.status !== EventStatus.Suspended && moment > (resumedAt[answer.id] ?? moment))
    delete resumedAt[answer.id];
};
