import type { Event } from '@/api/models/events';
import { EventStatus } from '@/core/wire';
import {
  getBetEventHomeAwayCompetitors,
  getEventHomeAwayCompetitors,
  getTitleOfSides,
} from '../../vocabulary/competitors';
import type { EventSides } from '../../vocabulary/outcome-types';

// The server gives youth, women's and reserve teams the same names as their clubs. The functions in this file add the
// type of the team, such as "Ajax (U21)".

const MAIN_EVENT_TYPE = 'Main';

interface CompetitorsRename {
  /**
   * The type of a team, such as "(U21)", is added to its name, except in ended events that began before this date. If
   * the date is empty, all names stay unchanged.
   */
  renameDate: string;
  isNewSbCompetitorsNameEnabled: boolean;
}

type EventOfType = Pick<Event, 'eventType'> & Partial<Pick<Event, 'status' | 'eventDate'>>;

const isOver = (status?: EventStatus) =>
  !status || status === EventStatus.Ended || status === EventStatus.Closed;

/**
 * Adds the type of a team to its name, such as "(U21)". Ended events from before `renameDate` keep the shorter names,
 * because users remember their bets by these names.
 */
export const formatCompetitorName = ({
  name,
  eventType,
  status,
  eventDate,
  renameDate,
}: EventOfType & { name: string; renameDate?: string }) => {
  if (!eventType?.code || eventType.code === MAIN_EVENT_TYPE || !eventType.name) return name;
  const keepsName = isOver(status) && Date.parse(eventDate ?? '') <= Date.parse(renameDate ?? '');
  return keepsName ? name : `${name} (${eventType.name})`;
};

const renameSides = (
  sides: EventSides,
  event: EventOfType | undefined,
  { renameDate, isNewSbCompetitorsNameEnabled }: CompetitorsRename,
): EventSides => {
  if (!event || !isNewSbCompetitorsNameEnabled || !renameDate) return sides;
  const { eventType, status, eventDate } = event;
  const rename = (competitors: EventSides['homeCompetitors']) =>
    competitors.map((competitor) => ({
      ...competitor,
      name: formatCompetitorName({ name: competitor.name, eventType, status, eventDate, renameDate }),
    }));
  return {
    homeCompetitors: rename(sides.homeCompetitors),
    awayCompetitors: rename(sides.awayCompetitors),
  };
};

type NamedEvent = Pick<Event, 'competitors' | 'homeCompetitorIds'> & EventOfType;
/** The match that a bet is about. Bets don't contain the `status` of their matches. */
type NamedBetEvent = Pick<Event, 'competitors'> & Pick<EventOfType, 'eventType' | 'eventDate'>;

export const getHomeAwayCompetitorsRenamed = ({
  event,
  ...rename
}: CompetitorsRename & { event?: NamedEvent }) =>
  renameSides(getEventHomeAwayCompetitors(event), event, rename);

export const getBetHomeAwayCompetitorsRenamed = ({
  event,
  ...rename
}: CompetitorsRename & { event?: NamedBetEvent }) =>
  renameSides(
    getBetEventHomeAwayCompetitors(event),
    event && { eventType: event.eventType, eventDate: event.eventDate },
    rename,
  );

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the title of a match. Adds the type of
 * the teams to their names, such as "Ajax (U21) – Genoa (U21)".
 */
export const getEventTitleWithRenamedCompetitors = (
  request: Parameters<typeof getHomeAwayCompetitorsRenamed>[0],
) => getTitleOfSides(getHomeAwayCompetitorsRenamed(request));

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the title of a match in a bet. Adds the
 * type of the teams to their names, such as "Ajax (U21) – Genoa (U21)".
 */
export const getBetEventTitleWithRenamedCompetitors = (
  renameDate: string,
  isNewSbCompetitorsNameEnabled: boolean,
  event?: NamedBetEvent,
) => getTitleOfSides(getBetHomeAwayCompetitorsRenamed({ event, renameDate, isNewSbCompetitorsNameEnabled }));
