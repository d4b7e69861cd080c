import { type EventSourceType, EventStatus } from '@/core/wire';
import {
  cursor,
  decisive,
  flag,
  ifAbsent,
  list,
  moment,
  number,
  numberOrZero,
  oneOf,
  opaque,
  optional,
  or,
  orNull,
  record,
  someOf,
  type TypeOf,
  text,
  wholeList,
} from '../records';
import { keyedPage } from './lists';
import { changedProbabilities, eventProbabilities } from './odds';

export const competitorFields = {
  id: number,
  name: or(text, ''),
  sportId: optional(number),
  countryId: optional(number),
  /** Only in the events of bets: elsewhere the event's `homeCompetitorIds` tell the sides. */
  home: optional(flag),
};
export const competitor = record(competitorFields);
export type Competitor = TypeOf<typeof competitor>;

export const eventTournament = record({
  id: number,
  name: or(text, ''),
  sportId: number,
  groupId: optional(orNull(number)),
  countryId: optional(orNull(number)),
  top: optional(flag),
});
export type EventTournament = TypeOf<typeof eventTournament>;

/** One fact about a running match, ready to be shown: "score" "0:1", "current_time" "04:30". */
export const statisticItem = record({ code: text, value: ifAbsent(text, '') });
export type StatisticItem = TypeOf<typeof statisticItem>;

export const score = record({ homeScore: numberOrZero, awayScore: numberOrZero });
export type Score = TypeOf<typeof score>;

export const basicStatistics = record({
  currentScore: decisive(orNull(score)),
  scoresByPeriod: optional(orNull(wholeList(score))),
});
export type BasicStatistics = TypeOf<typeof basicStatistics>;

export const eventSource = record({ sourceType: oneOf<EventSourceType>(), sourceEventId: text });
export type EventSource = TypeOf<typeof eventSource>;

export const linkedEvent = record({ eventId: number });
export type LinkedEvent = TypeOf<typeof linkedEvent>;

const eventFields = {
  id: number,
  /** Empty if it isn't known. */
  eventDate: or(moment, ''),
  live: flag,
  /** Nobody bets on an event that may have ended. */
  status: or(oneOf<EventStatus>(), EventStatus.Suspended),
  tournament: eventTournament,
  competitors: wholeList(competitor),
  /** Without them, one would bet on the other side. */
  homeCompetitorIds: decisive(wholeList(number)),
  eventType: optional(orNull(record({ id: optional(number), code: or(text, ''), name: or(text, '') }))),
  /** Absent or null: the event has no odds. */
  probabilities: optional(orNull(eventProbabilities)),
  outcomesCount: optional(orNull(number)),
  statistics: optional(orNull(list(statisticItem))),
  basicStatistics: optional(orNull(basicStatistics)),
  sources: optional(orNull(list(eventSource))),
  linkedEvents: optional(orNull(list(linkedEvent))),
  top: optional(flag),
  /** Ids of entity tags. */
  tags: optional(orNull(list(number))),
  comment: optional(orNull(text)),
  comments: optional(orNull(list(text))),
  groupId: optional(orNull(number)),
  statusUpdatedAt: optional(moment),
  /** Closed to this user's bets. */
  excluded: optional(flag),
  /** Takes single bets only. */
  onlyOrdinar: optional(flag),
};
export const event = record(eventFields);
export type Event = TypeOf<typeof event>;

export const eventsPage = keyedPage(event);
export type EventsPage = TypeOf<typeof eventsPage>;

export const periodScore = record({ periodNumber: numberOrZero, score: numberOrZero });
export type PeriodScore = TypeOf<typeof periodScore>;

export const sideStatistics = record({
  score: optional(number),
  /** The points of the current game, in tennis for example. */
  gameScore: optional(number),
  periodScores: optional(list(periodScore)),
  periodStats: optional(list(record({ periodNumber: numberOrZero }))),
  corners: optional(number),
  yellowCards: optional(number),
  redCards: optional(number),
  shotsOnTarget: optional(number),
  shotsOffTarget: optional(number),
  freeKicks: optional(number),
  offsides: optional(number),
});
export type SideStatistics = TypeOf<typeof sideStatistics>;

export const eventStatistics = record({
  eventId: number,
  homeStatistics: optional(orNull(sideStatistics)),
  awayStatistics: optional(orNull(sideStatistics)),
  /** `currentServer`: 1 home, 2 away, 0 nobody. */
  commonStatistics: optional(orNull(record({ currentServer: optional(number) }))),
});
export type EventStatistics = TypeOf<typeof eventStatistics>;

/** How many events a sport or a tournament has. */
export const counter = record({ id: number, count: numberOrZero });
export type SportCounter = TypeOf<typeof counter>;

export const eventCounters = record({ bySport: list(counter), byTournament: list(counter) });
export type EventCounters = TypeOf<typeof eventCounters>;

/** A message of the two streams of events. */
export const eventsUpdateMessage = record({
  /** From here the stream goes on when it is opened again. */
  cursor: optional(cursor),
  /** The server asks for a reload; the id is sent back when the stream is opened again. */
  reload_info: optional(record({ id: optional(opaque) })),
  event: optional(record({ ...someOf(eventFields), eventDate: optional(moment), id: number })),
  /** Only the markets that changed. */
  probabilities: optional(changedProbabilities),
  statistics: optional(record({ eventId: number, statistics: list(statisticItem) })),
});
export type EventsUpdateMessage = TypeOf<typeof eventsUpdateMessage>;
