import dayjs from 'dayjs';
import { useMemo } from 'react';
import type { Event } from '@/api/models/events';
import type { Sport } from '@/api/models/reference';
import type { Tournament } from '@/api/models/tournaments';
import { formatDate } from '@/core/dates/format';
import { groupBy, groupById } from './group-by';

// The hooks below group events, for example by tournament or by day. They do so again only if the list of events
// changes.

type Events = readonly Event[];

const createHook =
  <Groups>(group: (events: Events) => Groups) =>
  (events: Events) =>
    useMemo(() => group(events), [events]);

const getTournamentId = ({ tournament }: Event) => tournament.id;
const getSportId = ({ tournament }: Event) => tournament.sportId;

const groupByTournament = (events: Events) =>
  groupBy(events, getTournamentId).map(({ first, items }) => ({ ...first.tournament, events: items }));

const groupByTournamentId = (events: Events) =>
  groupById(events, getTournamentId).map(({ first, items }) => ({ ...first.tournament, events: items }));

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by tournament, in the order of the
 * tournaments' ids.
 */
export const useGroupedEvents = createHook(groupByTournamentId);

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by tournament, in the order of the
 * events.
 */
export const useGroupedEventsByGroupId = createHook(groupByTournament);

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by tournament, in the format that
 * React Native's `SectionList` expects.
 */
export const useGroupedSectionEvents = createHook((events) =>
  groupByTournamentId(events).map(({ name, events: data }) => ({ title: name, data })),
);

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by sport, and those of each sport
 * by tournament. Despite the name, the events needn't be favourites.
 */
export const useGroupedEventsFavorite = createHook((events) =>
  groupById(events, getSportId).map(({ key, items }) => ({
    sportId: key,
    eventsBySport: groupById(items, getTournamentId).map((group) => ({
      tournament: group.first.tournament,
      events: group.items,
    })),
  })),
);

/** @kept Not used by this app, but by other apps that share this code. Groups events by sport. */
export const groupEventsBySport = (events: Events) =>
  groupBy(events, getSportId).map(({ key, items }) => ({ sportId: key, events: items }));

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by tournament, and the tournaments
 * by sport.
 */
export const groupTournamentsBySport = (events: Events) =>
  groupBy(groupByTournament(events), ({ sportId }) => sportId).map(({ key, items }) => ({
    id: key,
    sportId: key,
    eventGroups: items,
  }));

/**
 * @kept Not used by this app, but by other apps that share this code. Groups events by tournament, and the tournaments
 * by sport.
 */
export const useGroupedTournamentsBySport = createHook(groupTournamentsBySport);

/**
 * @kept Not used by this app, but by other apps that share this code and have lists of tournaments. Groups tournaments
 * by sport.
 */
export const useGroupedTournaments = (tournaments: readonly Tournament[], sports: Record<number, Sport>) =>
  useMemo(
    () =>
      groupById(tournaments, ({ sportId }) => sportId).map(({ key, items }) => ({
        ...sports[key],
        tournaments: items,
      })),
    [tournaments, sports],
  );

interface HeaderItem {
  tournamentName?: string;
  rowDate?: string;
}

const getDay = (event?: Event) => event && formatDate(event.eventDate, 'DD-MM');

const toFlatList = (withDays: boolean) => (events: Events) => {
  const items: (Event | HeaderItem)[] = [];
  const headerIndexes: number[] = [];
  for (const [index, event] of events.entries()) {
    const previous = events[index - 1];
    const header: HeaderItem = {};
    if (withDays && getDay(event) !== getDay(previous)) header.rowDate = event.eventDate;
    if (event.tournament.id !== previous?.tournament.id) header.tournamentName = event.tournament.name;
    if (Object.keys(header).length > 0) {
      headerIndexes.push(items.length + (withDays ? 1 : 0));
      items.push(header);
    }
    items.push(event);
  }
  return { events: items, headerIndexes };
};

/**
 * @kept Not used by this app, but by other apps that share this code. Returns one list in which each group of events
 * from the same tournament begins with a header.
 */
export const useFlashListEvents = createHook(toFlatList(false));

/**
 * @kept Not used by this app, but by other apps that share this code. Returns one list with events, and with headers
 * that contain the tournament or day of the events below. Despite its name, `headerIndexes` in the result contains the
 * position of the first event below each header.
 */
export const useFlashListEventsMain = createHook(toFlatList(true));

/** @kept Not used by this app, but by other apps that share this code. Groups events by day. */
export const useGroupedEventsDate = (events: Events, tournamentName: string) =>
  useMemo(
    () =>
      groupBy(events, getDay).map(({ first, items }) => ({ date: first.eventDate, items, tournamentName })),
    [events, tournamentName],
  );

const getMinute = ({ eventDate }: Event) => dayjs(eventDate).minute();

const groupByTime = (events: Events, format: string) =>
  groupBy(events, ({ eventDate }) => formatDate(eventDate, format)).sort((one, other) =>
    one.key.localeCompare(other.key),
  );

/**
 * @kept Not used by this app, but by other apps that share this code and have a calendar. Groups events by day, then by
 * hour, then by tournament.
 */
export const useGroupedCalendarEvents = createHook((events) =>
  groupByTime(events, 'YY-MM-DD').map((day) => ({
    ...day.first.tournament,
    eventDateShort: day.key,
    eventDate: day.first.eventDate,
    groupsByTime: groupByTime(day.items, 'HH:00').map((hour) => ({
      eventTime: hour.key,
      values: groupById(hour.items, getTournamentId).map(({ key, first: { tournament }, items }) => ({
        tournamentId: String(key),
        tournamentName: tournament.name,
        tournament,
        events: items.sort((one, other) => getMinute(one) - getMinute(other)),
      })),
    })),
  })),
);
