import { type EventSourceType, EventStatus } from '@/core/wire';
import {
  allOptional,
  asText,
  completeList,
  decisive,
  flag,
  ifAbsent,
  isoDate,
  list,
  number,
  numberOrZero,
  oneOf,
  opaque,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';
import { keyedPage } from './lists';
import { changedProbabilities, eventProbabilities } from './odds';

export const competitorFields = {
  id: number,
  name: withDefault(text, ''),
  sportId: optional(number),
  countryId: optional(number),
  /**
   * True if the competitor plays at home. The server sends this only for matches on which the user has bet. Other
   * matches contain the list `homeCompetitorIds` instead.
   */
  home: optional(flag),
};
export const competitor = record(competitorFields);
export type Competitor = TypeOf<typeof competitor>;

export const eventTournament = record({
  id: number,
  name: withDefault(text, ''),
  sportId: number,
  groupId: optional(orNull(number)),
  countryId: optional(orNull(number)),
  top: optional(flag),
});
export type EventTournament = TypeOf<typeof eventTournament>;

/** One fact about a running match, as a text to show: "score" is "0:1", "current_time" is "04:30". */
export const statisticItem = record({ code: text, value: ifAbsent(asText, '') });
export type StatisticItem = TypeOf<typeof statisticItem>;

export const score = record({ homeScore: numberOrZero, awayScore: numberOrZero });
export type Score = TypeOf<typeof score>;

export const basicStatistics = record({
  currentScore: decisive(orNull(score)),
  scoresByPeriod: optional(orNull(completeList(score))),
});
export type BasicStatistics = TypeOf<typeof basicStatistics>;

export const eventSource = record({ sourceType: oneOf<EventSourceType>(), sourceEventId: text });
export type EventSource = TypeOf<typeof eventSource>;

export const linkedEvent = record({ eventId: number });
export type LinkedEvent = TypeOf<typeof linkedEvent>;

const eventFields = {
  id: number,
  /** Empty if the date is unknown. */
  eventDate: withDefault(isoDate, ''),
  live: flag,
  /** An event without a valid status counts as suspended, because the event may have ended. */
  status: withDefault(oneOf<EventStatus>(), EventStatus.Suspended),
  tournament: eventTournament,
  competitors: completeList(competitor),
  /**
   * The ids of the competitors that play at home. If this list is invalid, the whole event is rejected, because users
   * might bet on the wrong competitor.
   */
  homeCompetitorIds: decisive(completeList(number)),
  eventType: optional(
    orNull(record({ id: optional(number), code: withDefault(text, ''), name: withDefault(text, '') })),
  ),
  /** Null or absent if the event has no odds. */
  probabilities: optional(orNull(eventProbabilities)),
  outcomesCount: optional(orNull(number)),
  statistics: optional(orNull(list(statisticItem))),
  basicStatistics: optional(orNull(basicStatistics)),
  sources: optional(orNull(list(eventSource))),
  linkedEvents: optional(orNull(list(linkedEvent))),
  top: optional(flag),
  /** The ids of the event's labels, such as the one that marks important ("top") events. */
  tags: optional(orNull(list(number))),
  comment: optional(orNull(text)),
  comments: optional(orNull(list(text))),
  groupId: optional(orNull(number)),
  statusUpdatedAt: optional(isoDate),
  /** True if this user can't bet on the event. */
  excluded: optional(flag),
  /** True if the event accepts single bets only. */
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
  /** The points in the current game, for example in tennis. */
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
  /** `currentServer` is the side that serves: 1 home, 2 away, 0 neither. */
  commonStatistics: optional(orNull(record({ currentServer: optional(number) }))),
});
export type EventStatistics = TypeOf<typeof eventStatistics>;

/** The number of events in a sport or tournament. */
export const counter = record({ id: number, count: numberOrZero });
export type SportCounter = TypeOf<typeof counter>;

export const eventCounters = record({ bySport: list(counter), byTournament: list(counter) });
export type EventCounters = TypeOf<typeof eventCounters>;

/** A message from the stream of a single event, or from the stream of all important ("top") events. */
export const eventsUpdateMessage = record({
  /**
   * Identifies this update of odds and scores. When the app reconnects, it sends the last `cursor` that it has
   * received, and the server continues with the next update.
   */
  cursor: optional(asText),
  /**
   * With this field, the server asks the app to load matches and their odds again. When the app reconnects, it sends
   * the id back, so that the server doesn't ask twice.
   */
  reload_info: optional(record({ id: optional(opaque) })),
  event: optional(record({ ...allOptional(eventFields), eventDate: optional(isoDate), id: number })),
  /** New odds of the event's markets. Markets without changes are left out. */
  probabilities: optional(changedProbabilities),
  statistics: optional(record({ eventId: number, statistics: list(statisticItem) })),
});
export type EventsUpdateMessage = TypeOf<typeof eventsUpdateMessage>;
