import { words } from '../names/names';
import type { Names } from '../types';

/** The page of a match groups its markets under these titles, in this order. */
export const categories = {
  result: words('Result', 'Исход', 'Нәтиже', 'Natija', '赛果'),
  totals: words('Totals', 'Тоталы', 'Тоталдар', 'Totallar', '大小'),
  handicaps: words('Handicaps', 'Форы', 'Форалар', 'Foralar', '让分'),
  goals: words('Goals', 'Голы', 'Голдар', 'Gollar', '进球'),
  teams: words('Team totals', 'Тоталы команд', 'Командалар тоталы', 'Jamoalar totali', '球队大小'),
  scores: words('Correct score', 'Точный счёт', 'Дәл есеп', 'Aniq hisob', '正确比分'),
  scoresWithWinner: words(
    'Score, draw no bet',
    'Счёт без ничьей',
    'Теңсіз есеп',
    'Durangsiz hisob',
    '比分（平局退款）',
  ),
  halves: words('Halves', 'Таймы', 'Таймдар', 'Taymlar', '半场'),
  periods: words('Periods', 'Периоды', 'Кезеңдер', 'Davrlar', '各节'),
  quarters: words('Quarters', 'Четверти', 'Ширектер', 'Choraklar', '各节'),
  sets: words('Sets', 'Сеты', 'Сеттер', 'Setlar', '各盘'),
  maps: words('Maps', 'Карты', 'Карталар', 'Xaritalar', '地图'),
  combinations: words('Combinations', 'Комбинации', 'Комбинациялар', 'Kombinatsiyalar', '组合'),
  minutes: words('Minutes', 'Отрезки матча', 'Матч бөліктері', 'O‘yin qismlari', '时段'),
  players: words('Players', 'Игроки', 'Ойыншылар', 'O‘yinchilar', '球员'),
  fight: words('How it ends', 'Как закончится бой', 'Жекпе-жек қалай аяқталады', 'Jang yakuni', '结束方式'),
  corners: words('Corners', 'Угловые', 'Бұрыштамалар', 'Burchak to‘plari', '角球'),
  yellowCards: words('Yellow cards', 'Жёлтые карточки', 'Сары карточкалар', 'Sariq kartochkalar', '黄牌'),
  shotsOnTarget: words('Shots on target', 'Удары в створ', 'Дәл соққылар', 'Aniq zarbalar', '射正'),
  shotsOffTarget: words('Shots off target', 'Удары мимо', 'Мүлт соққылар', 'Noaniq zarbalar', '射偏'),
  offsides: words('Offsides', 'Офсайды', 'Офсайдтар', 'Ofsaydlar', '越位'),
  freeKicks: words('Free kicks', 'Штрафные удары', 'Айып соққылары', 'Jarima zarbalari', '任意球'),
};

export type Category = keyof typeof categories;

export const categoryNames = Object.keys(categories) as Category[];

/**
 * The filters of the match page, such as "Goals". Each filter shows only the markets of its `categories`. The app hides
 * filters without markets.
 */
export const groups: readonly { name: Names; categories: readonly Category[] }[] = [
  {
    name: words('Main', 'Основные', 'Негізгі', 'Asosiy', '主要'),
    categories: ['result', 'totals', 'handicaps', 'fight'],
  },
  { name: categories.goals, categories: ['goals', 'combinations'] },
  { name: categories.scores, categories: ['scores', 'scoresWithWinner'] },
  { name: categories.teams, categories: ['teams'] },
  { name: categories.halves, categories: ['halves', 'minutes'] },
  { name: categories.periods, categories: ['periods'] },
  { name: categories.quarters, categories: ['quarters'] },
  { name: categories.sets, categories: ['sets'] },
  { name: categories.maps, categories: ['maps'] },
  { name: categories.players, categories: ['players'] },
  { name: categories.corners, categories: ['corners'] },
  { name: words('Cards', 'Карточки', 'Карточкалар', 'Kartochkalar', '红黄牌'), categories: ['yellowCards'] },
  {
    name: words('Statistics', 'Статистика', 'Статистика', 'Statistika', '数据统计'),
    categories: ['shotsOnTarget', 'shotsOffTarget', 'offsides', 'freeKicks'],
  },
];
