import { storm, teams, under21, women } from '../names/cities';
import { esportsTeams, steeredTeams } from '../names/esports';
import { people } from '../names/people';
import type { Division } from './calendar';
import { cup, fightNight, league, type Row, series } from './schedules';
import { worldwideLeagues } from './worldwide';

/**
 * The tournaments of a busy Saturday. Add new tournaments at the end, because the ids of matches depend on the order of
 * this list.
 */
const plans: Row[] = [
  [100, 'Лига Семи Холмов', 'Seven Hills League', { ...league('south', teams('south'), 3), topCourts: 3 }],
  [100, 'Степная лига', 'Steppe League', { ...league('steppe', teams('steppe'), 3), topCourts: 3 }],
  [100, 'Лига Фьордов', 'Fjord League', league('north', teams('north'), 3, 0.5)],
  [100, 'Лига Каналов', 'Canal League', league('west', teams('west'), 3)],
  [100, 'Дунайская лига', 'Danube League', league('centre', teams('centre'), 3, 0.2)],
  [
    100,
    'Лига Восточных Портов',
    'Eastern Harbours League',
    { ...league('east', teams('east'), 3), topCourts: 3 },
  ],
  [100, 'Лига Двух Океанов', 'Two Oceans League', { ...league('ocean', teams('ocean'), 3), topCourts: 3 }],
  [
    100,
    'Женская лига Запада',
    'Western Women’s League',
    { ...league('west', teams('west', women), 3, 0.6), hasNoMedia: true },
  ],
  [
    100,
    'Молодёжная лига',
    'Youth League',
    { ...league('centre', teams('centre', under21), 3, 0.4), hasNoMedia: true, offer: 'little' },
  ],
  [
    100,
    'Кубок Тысячи Озёр',
    'Thousand Lakes Cup',
    cup('north', [...teams('north', under21), ...teams('west', under21)]),
  ],
  [
    101,
    'Степной турнир. Мужчины',
    'Steppe Open. Men',
    { ...league('steppe', people(1, 24), 12), topCourts: 12 },
  ],
  [101, 'Степной турнир. Женщины', 'Steppe Open. Women', league('steppe', people(2, 24), 12, 0.4)],
  [101, 'Кубок Маяка', 'Lighthouse Cup', league('west', people(3, 24), 12)],
  [101, 'Зимний приз', 'Winter Prize', cup('north', people(4, 40))],
  [102, 'Лига Большой Дуги', 'Long Arc League', { ...league('centre', teams('centre'), 4), topCourts: 4 }],
  [
    102,
    'Лига Пассатов',
    'Trade Winds League',
    { ...league('ocean', teams('ocean'), 4), topCourts: 4, pace: 1.35 },
  ],
  [102, 'Степная лига', 'Steppe League', league('steppe', teams('steppe'), 4)],
  [102, 'Кубок Мостов', 'Bridges Cup', cup('south', [...teams('west'), ...teams('south')])],
  [103, 'Лига Северного Сияния', 'Northern Lights League', league('north', teams('north'), 4)],
  [103, 'Степная лига', 'Steppe League', league('steppe', teams('steppe'), 4)],
  [103, 'Лига Кленового Листа', 'Maple League', league('ocean', teams('ocean'), 4)],
  [104, 'Лига Высокой Сетки', 'High Net League', league('south', teams('south'), 3)],
  [
    104,
    'Лига Высокой Сетки. Женщины',
    'High Net League. Women',
    league('south', teams('south', women), 3, 0.4),
  ],
  [104, 'Лига Рассвета', 'Sunrise League', league('east', teams('east'), 3)],
  [110, 'Вечерняя лига', 'Evening League', series(people(5, 24), 30)],
  [110, 'Лига Мастеров Зала', 'Hall Masters League', series(people(6, 24), 30)],
  [110, 'Кубок Фонарей', 'Lantern Cup', series(people(7, 24), 30)],
  [105, 'Неоновая серия', 'Neon Series', { ...series(esportsTeams(), 135), courts: 1, ahead: 4 * 135 }],
  [
    105,
    'Серия академий',
    'Academy Series',
    { ...series(esportsTeams(' Academy'), 135), courts: 1, ahead: 4 * 135 },
  ],
  [126, 'Киберлига. 2х4 минуты', 'Cyber League. 2x4 minutes', series(steeredTeams('south'), 12)],
  [126, 'Киберкубок. 2х4 минуты', 'Cyber Cup. 2x4 minutes', series(steeredTeams('west'), 12)],
  [112, 'Лига Тихой Бухты', 'Quiet Bay League', league('north', teams('north'), 3)],
  [142, 'Лига Малых Ворот', 'Small Goals League', league('south', teams('south'), 3)],
  [117, 'Кубок Волана', 'Shuttle Cup', league('east', people(8, 24), 12)],
  [114, 'Лига Бассейнов', 'Pool League', league('centre', teams('centre'), 3)],
  [131, 'Песчаный тур', 'Sand Tour', league('east', teams('east'), 10)],
  [139, 'Лига Клюшек', 'Sticks League', league('north', teams('north'), 3)],
  [111, 'Короткая смена', 'Short Shift', { ...series(teams('ocean'), 20), ahead: 0 }],
  [107, 'Вечер бокса', 'Boxing Night', { ...fightNight('steppe', people(9, 98), 5), dependent: true }],
  [106, 'Железный круг', 'Iron Circle', fightNight('west', people(10, 98), 4)],
  [
    // Beach volleyball, because its teams play several times a day. So each kind of match can be seen at any time.
    131,
    'Лига Семи Ветров',
    'Seven Winds League',
    {
      ...series([...teams('east', storm), ...teams('north', storm), ...teams('ocean', storm)], 130),
      courts: 7,
      ahead: 130,
      fates: ['unsure', 'postponed', 'halted', 'interrupted', 'cancelled', 'retired', 'closed'],
    },
  ],
  [
    101,
    'Степной турнир. Пары',
    'Steppe Open. Doubles',
    { ...league('steppe', people(11, 48), 12, 0.7), doubles: true },
  ],
];

export const fullCalendar: Division[] = [...plans, ...worldwideLeagues].map(
  ([sportId, ru, en, plan], index) => ({
    topCourts: 0,
    ...plan,
    id: 301 + index,
    sportId,
    names: { ru, en },
  }),
);
