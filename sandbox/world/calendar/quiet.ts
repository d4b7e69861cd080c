import type { Names } from '../types';
import type { Division } from './calendar';

const town = (ru: string, en: string): Names => ({ ru, en });

const pairs: [home: Names, away: Names][] = [
  // These four matches are over before the simulation starts.
  [town('Вена', 'Vienna'), town('Рим', 'Rome')],
  [town('Лима', 'Lima'), town('Сеул', 'Seoul')],
  [town('Йорк', 'York'), town('Турку', 'Turku')],
  [town('Киото', 'Kyoto'), town('Бостон', 'Boston')],
  // When the simulation starts, the first of these four matches is in the second half, and the second one in the first
  // half. The third has just started, and the fourth has just ended.
  [town('Алматы', 'Almaty'), town('Прага', 'Prague')],
  [town('Осло', 'Oslo'), town('Порту', 'Porto')],
  [town('Лион', 'Lyon'), town('Рига', 'Riga')],
  [town('Ош', 'Osh'), town('Корк', 'Cork')],
  // These four matches start 70, 110, 138 and 10 minutes after the start of the simulation.
  [town('Астана', 'Astana'), town('Берлин', 'Berlin')],
  [town('Мадрид', 'Madrid'), town('Токио', 'Tokyo')],
  [town('Берген', 'Bergen'), town('Гранада', 'Granada')],
  [town('Денвер', 'Denver'), town('Осака', 'Osaka')],
];

/** A small league, for tests that refer to its matches by id. */
export const quietCalendar: Division[] = [
  {
    id: 301,
    sportId: 100,
    names: { ru: 'Тихая лига', en: 'Quiet League' },
    // Order the teams so that the first round consists of the matches in `pairs`. In this round, the first team plays
    // against the last, the second against the last but one, and so on.
    entrants: [...pairs.map(([home]) => home), ...pairs.map(([, away]) => away).toReversed()],
    topCourts: 2,
    courts: 4,
    every: 150,
    ahead: 150,
    starts: [70, 110, 138, 10],
  },
];
