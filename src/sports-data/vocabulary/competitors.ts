import type { Competitor, Event } from '@/api/models/events';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { EventSides } from './outcome-types';

const split = (competitors: readonly Competitor[], isHome: (competitor: Competitor) => boolean) => {
  const homeCompetitors = competitors.filter(isHome);
  // On neutral ground neither of two opponents is at home, or both are: then their order tells the sides.
  return competitors.length === 2 && homeCompetitors.length !== 1
    ? { homeCompetitors: competitors.slice(0, 1), awayCompetitors: competitors.slice(1) }
    : { homeCompetitors, awayCompetitors: competitors.filter((competitor) => !isHome(competitor)) };
};

/** Without ids of home competitors all are away, but for two opponents. */
export const getHomeAwayCompetitors = (
  competitors: readonly Competitor[],
  homeCompetitorIds: readonly number[] = EMPTY_ARRAY,
): EventSides => split(competitors, ({ id }) => homeCompetitorIds.includes(id));

/** @kept */
export { getHomeAwayCompetitors as getEventHomeAwayCompetitorsOptimized };

type WithCompetitors = Pick<Event, 'competitors' | 'homeCompetitorIds'>;

export const getEventHomeAwayCompetitors = (event?: WithCompetitors): EventSides =>
  getHomeAwayCompetitors(event?.competitors ?? EMPTY_ARRAY, event?.homeCompetitorIds);

/** For the event of a bet, whose competitors tell their side themselves. */
export const getBetEventHomeAwayCompetitors = (event?: Pick<Event, 'competitors'>): EventSides =>
  split(event?.competitors ?? EMPTY_ARRAY, ({ home }) => !!home);

const getSides = (event: WithCompetitors | undefined, isBetEvent: boolean) =>
  isBetEvent ? getBetEventHomeAwayCompetitors(event) : getEventHomeAwayCompetitors(event);

const inOrder = ({ homeCompetitors, awayCompetitors }: EventSides) => [
  ...homeCompetitors,
  ...awayCompetitors,
];

/** @kept The names, home first. */
export const getEventCompetitors = (event?: WithCompetitors, isBetEvent = false): string[] =>
  inOrder(getSides(event, isBetEvent)).map(({ name }) => name);

export const getCompetitorsNames = (competitors: readonly Competitor[]) =>
  competitors.map(({ name }) => name).join(', ');

/** One text for each side of a bet's event, home first: partners of a doubles match are no opponents. */
export const getBetEventSideNames = (event?: Pick<Event, 'competitors'>) => {
  const { homeCompetitors, awayCompetitors } = getBetEventHomeAwayCompetitors(event);
  return [homeCompetitors, awayCompetitors].map(getCompetitorsNames);
};

export const joinCompetitorNames = (competitors: readonly Competitor[]) =>
  competitors.map(({ name }) => name).join(' – ');

export const getTitleOfSides = (sides: EventSides) => joinCompetitorNames(inOrder(sides));

export const getEventTitle = (event?: WithCompetitors, isBetEvent = false) =>
  getTitleOfSides(getSides(event, isBetEvent));
