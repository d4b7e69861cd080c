import {
  beacon,
  comet,
  falcon,
  type Region,
  reserves,
  spark,
  teams,
  under19,
  under21,
  wave,
  women,
} from '../names/cities';
import { people } from '../names/people';
import type { Names } from '../types';
import { league, type Plan, type Row } from './schedules';

/** Regions all over the world. At any time, it is day in some of them. */
const regions: [region: Region, ru: string, en: string][] = [
  ['south', 'Лига Семи Холмов', 'Seven Hills League'],
  ['steppe', 'Степная лига', 'Steppe League'],
  ['east', 'Лига Восточных Портов', 'Eastern Harbours League'],
  ['ocean', 'Лига Двух Океанов', 'Two Oceans League'],
  ['islands', 'Островная лига', 'Islands League'],
  ['canyon', 'Лига Каньонов', 'Canyon League'],
  ['andes', 'Лига Кондоров', 'Condor League'],
];

/** `suffixes` are added to the names of cities. With two suffixes, each city has two teams in the league. */
interface Level {
  ru: string;
  en: string;
  suffixes: readonly Names[];
}

const womens: Level = { ru: 'Женщины', en: 'Women', suffixes: [women] };
const second: Level = { ru: 'Второй дивизион', en: 'Second Division', suffixes: [beacon, comet] };
const third: Level = { ru: 'Третий дивизион', en: 'Third Division', suffixes: [falcon, spark, wave] };
const reserve: Level = { ru: 'Дублёры', en: 'Reserves', suffixes: [reserves] };
const youth: Level = { ru: 'U21', en: 'U21', suffixes: [under21] };
const juniors: Level = { ru: 'U19', en: 'U19', suffixes: [under19] };

/**
 * Leagues that each region has. `matches` is the number of matches a day for every 20 teams. `shift` is explained in
 * `schedules.ts`.
 */
const levels: [sportId: number, level: Level, matches: number, shift: number, more?: Partial<Plan>][] = [
  [100, womens, 3, 0.3, { topCourts: 3 }],
  [100, second, 3, 0.5],
  [100, third, 3, 0.9],
  [100, reserve, 3, 0],
  [100, youth, 3, 0.8, { offer: 'little' }],
  [100, juniors, 3, 0.2, { offer: 'little' }],
  [102, womens, 4, 0.25],
  [102, second, 4, 0],
  [103, youth, 4, 0.25],
  [104, second, 4, 0],
  [104, youth, 4, 0.25],
  [112, womens, 4, 0.5],
  [142, womens, 4, 0.2],
];

const lowerLeagues = levels.flatMap(([sportId, { ru, en, suffixes }, matches, shift, more]) =>
  regions.map(([region, regionRu, regionEn]): Row => {
    const entrants = suffixes.flatMap((suffix) => teams(region, suffix));
    const plan = { ...league(region, entrants, matches * suffixes.length, shift), ...more };
    return [sportId, `${regionRu}. ${ru}`, `${regionEn}. ${en}`, plan];
  }),
);

/** The main leagues of the last three regions. Those of the others are in `full.ts`. */
const mainLeagues = regions.slice(-3).flatMap(([region, ru, en], index): Row[] => [
  [100, ru, en, { ...league(region, teams(region), 3), topCourts: 3 }],
  [101, `${ru}. Мужчины`, `${en}. Men`, { ...league(region, people(13 + index, 24), 12), topCourts: 6 }],
  [102, ru, en, { ...league(region, teams(region), 4), topCourts: 4 }],
  [103, ru, en, league(region, teams(region), 4)],
  [104, ru, en, league(region, teams(region), 4)],
]);

/** Leagues from all over the world, so that the most popular sports are played at any time. */
export const worldwideLeagues: Row[] = [...mainLeagues, ...lowerLeagues];
