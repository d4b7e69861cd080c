import { storm, teams, under21, women } from '../names/cities';
import { esportsTeams, steeredTeams } from '../names/esports';
import { people } from '../names/people';
import type { Names } from '../types';
import type { Division } from './calendar';

type Plan = Omit<Division, 'id' | 'names' | 'sportId' | 'topCourts'> & { topCourts?: number };

const league = (entrants: readonly Names[], every: number): Plan => ({
  entrants,
  every,
  courts: 2,
  ahead: 2,
});
/** A cup has few matches, which are announced days before. */
const cup = (entrants: readonly Names[]): Plan => ({ entrants, every: 24 * 60, courts: 4, ahead: 3 });

/**
 * The tournaments of a busy Saturday. Add new tournaments at the end, because the ids of matches depend on the order of
 * this list.
 */
const plans: [sportId: number, ru: string, en: string, plan: Plan][] = [
  [100, 'Лига Семи Холмов', 'Seven Hills League', { ...league(teams('south'), 130), topCourts: 2 }],
  [100, 'Степная лига', 'Steppe League', { ...league(teams('steppe'), 130), topCourts: 2 }],
  [100, 'Лига Фьордов', 'Fjord League', league(teams('north'), 130)],
  [100, 'Лига Каналов', 'Canal League', league(teams('west'), 130)],
  [100, 'Дунайская лига', 'Danube League', league(teams('centre'), 130)],
  [100, 'Лига Восточных Портов', 'Eastern Harbours League', league(teams('east'), 130)],
  [100, 'Лига Двух Океанов', 'Two Oceans League', league(teams('ocean'), 130)],
  [
    100,
    'Женская лига Запада',
    'Western Women’s League',
    { ...league(teams('west', women), 130), hasNoMedia: true },
  ],
  [
    100,
    'Молодёжная лига',
    'Youth League',
    { ...league(teams('centre', under21), 130), hasNoMedia: true, offer: 'little' },
  ],
  [
    100,
    'Кубок Тысячи Озёр',
    'Thousand Lakes Cup',
    cup([...teams('north', under21), ...teams('south', under21)]),
  ],
  [101, 'Степной турнир. Мужчины', 'Steppe Open. Men', { ...league(people(1, 24), 125), topCourts: 2 }],
  [101, 'Степной турнир. Женщины', 'Steppe Open. Women', league(people(2, 24), 125)],
  [101, 'Кубок Маяка', 'Lighthouse Cup', league(people(3, 24), 125)],
  [101, 'Зимний приз', 'Winter Prize', cup(people(4, 40))],
  [102, 'Лига Большой Дуги', 'Long Arc League', { ...league(teams('centre'), 65), topCourts: 2 }],
  [102, 'Лига Пассатов', 'Trade Winds League', { ...league(teams('ocean'), 65), pace: 1.35 }],
  [102, 'Степная лига', 'Steppe League', league(teams('steppe'), 65)],
  [102, 'Кубок Мостов', 'Bridges Cup', cup([...teams('west'), ...teams('south')])],
  [103, 'Лига Северного Сияния', 'Northern Lights League', league(teams('north'), 105)],
  [103, 'Степная лига', 'Steppe League', league(teams('steppe'), 105)],
  [103, 'Лига Кленового Листа', 'Maple League', league(teams('ocean'), 105)],
  [104, 'Лига Высокой Сетки', 'High Net League', league(teams('south'), 100)],
  [104, 'Лига Высокой Сетки. Женщины', 'High Net League. Women', league(teams('south', women), 100)],
  [104, 'Лига Рассвета', 'Sunrise League', league(teams('east'), 100)],
  [110, 'Вечерняя лига', 'Evening League', league(people(5, 24), 30)],
  [110, 'Лига Мастеров Зала', 'Hall Masters League', league(people(6, 24), 30)],
  [110, 'Кубок Фонарей', 'Lantern Cup', league(people(7, 24), 30)],
  [105, 'Неоновая серия', 'Neon Series', { ...league(esportsTeams(), 135), courts: 1, ahead: 4 }],
  [
    105,
    'Серия академий',
    'Academy Series',
    { ...league(esportsTeams(' Academy'), 135), courts: 1, ahead: 4 },
  ],
  [126, 'Киберлига. 2х4 минуты', 'Cyber League. 2x4 minutes', league(steeredTeams('south'), 12)],
  [126, 'Киберкубок. 2х4 минуты', 'Cyber Cup. 2x4 minutes', league(steeredTeams('west'), 12)],
  [112, 'Лига Тихой Бухты', 'Quiet Bay League', league(teams('north'), 80)],
  [142, 'Лига Малых Ворот', 'Small Goals League', league(teams('south'), 60)],
  [117, 'Кубок Волана', 'Shuttle Cup', league(people(8, 24), 50)],
  [114, 'Лига Бассейнов', 'Pool League', { ...league(teams('centre'), 55), courts: 1 }],
  [131, 'Песчаный тур', 'Sand Tour', { ...league(teams('east'), 55), courts: 1 }],
  [139, 'Лига Клюшек', 'Sticks League', { ...league(teams('north'), 90), courts: 1 }],
  [111, 'Короткая смена', 'Short Shift', { ...league(teams('ocean'), 20), ahead: 0 }],
  [107, 'Вечер бокса', 'Boxing Night', { ...cup(people(9, 40)), dependent: true }],
  [106, 'Железный круг', 'Iron Circle', cup(people(10, 40))],
  [
    100,
    'Лига Семи Ветров',
    'Seven Winds League',
    {
      ...league([...teams('east', storm), ...teams('north', storm), ...teams('ocean', storm)], 130),
      courts: 7,
      ahead: 1,
      fates: ['unsure', 'postponed', 'halted', 'interrupted', 'cancelled', 'retired', 'closed'],
    },
  ],
  [101, 'Степной турнир. Пары', 'Steppe Open. Doubles', { ...league(people(11, 48), 125), doubles: true }],
];

export const fullCalendar: Division[] = plans.map(([sportId, ru, en, plan], index) => ({
  topCourts: 0,
  ...plan,
  id: 301 + index,
  sportId,
  names: { ru, en },
}));
