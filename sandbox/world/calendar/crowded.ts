import { type Region, reserves, teams, under21, women } from '../names/cities';
import { people } from '../names/people';
import type { Names } from '../types';
import type { Division } from './calendar';

const regions: { region: Region; names: Names }[] = [
  { region: 'south', names: { ru: 'Южная лига', en: 'Southern League' } },
  { region: 'steppe', names: { ru: 'Степная лига', en: 'Steppe League' } },
  { region: 'north', names: { ru: 'Северная лига', en: 'Northern League' } },
  { region: 'west', names: { ru: 'Западная лига', en: 'Western League' } },
  { region: 'centre', names: { ru: 'Дунайская лига', en: 'Danube League' } },
  { region: 'east', names: { ru: 'Восточная лига', en: 'Eastern League' } },
  { region: 'ocean', names: { ru: 'Лига Двух Океанов', en: 'Two Oceans League' } },
];

/** Creates a tournament in which each team or player begins a new match every `every` minutes. */
const busy = (sportId: number, names: Names, entrants: readonly Names[], every: number) => ({
  sportId,
  names,
  entrants,
  every,
  courts: entrants.length / 2,
  ahead: every,
});

const everywhere = (sportId: number, every: number, suffix: Names = { ru: '', en: '' }) =>
  regions.map(({ region, names }) =>
    busy(sportId, { ru: names.ru + suffix.ru, en: names.en + suffix.en }, teams(region, suffix), every),
  );

const players = (sportId: number, every: number, firstGroup: number) =>
  Array.from({ length: 6 }, (_, index) =>
    busy(
      sportId,
      { ru: `Открытый турнир, зал ${index + 1}`, en: `Open, hall ${index + 1}` },
      people(firstGroup + index, 24),
      every,
    ),
  );

/** More than 500 matches at any time, to test the speed of long lists. */
export const crowdedCalendar: Division[] = [
  ...[undefined, women, under21, reserves].flatMap((suffix) => everywhere(100, 120, suffix)),
  ...players(101, 125, 1),
  ...everywhere(102, 65),
  ...everywhere(103, 105),
  ...everywhere(104, 100),
  ...players(110, 30, 11),
].map((division, index) => ({ ...division, id: 301 + index, topCourts: index % 14 === 0 ? 3 : 0 }));
