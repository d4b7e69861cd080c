import type { GameVendor } from '../../world';

interface Game {
  id: string;
  name: { en: string; ru: string };
  /**
   * True for a crash game: its odds rise until the player cashes out, or until the round ends and the stake is lost.
   * False for a lottery, which draws one of 20 numbers.
   */
  isFlight: boolean;
}

export interface Vendor {
  id: GameVendor;
  /** The id of this sportsbook at the company that makes the games. */
  partner: string;
  games: readonly Game[];
}

const PARTNER = 'quelmar';

const flight = (en: string, ru: string, id = 'flight'): Game => ({ id, name: { en, ru }, isFlight: true });
const draw = (en: string, ru: string, id = 'draw'): Game => ({ id, name: { en, ru }, isFlight: false });

const turboGames = [
  flight('Aviator', 'Авиатор', 'aviator'),
  draw('Dice', 'Кости', 'dice'),
  draw('Goal', 'Гол', 'goal'),
  draw('Hi-Lo', 'Больше – меньше', 'hi-lo'),
  draw('Keno', 'Кено', 'keno'),
  draw('Mini-roulette', 'Мини-рулетка', 'mini-roulette'),
  draw('Mines', 'Мины', 'mines'),
  draw('Plinko', 'Плинко', 'plinko'),
];

/**
 * Companies that make games, by their name in URLs, such as "/partners/turbo-games/". Their games have different names,
 * but each is either a crash game or a lottery.
 */
export const vendors = {
  'bet-games': {
    id: 'BET_GAMES',
    partner: PARTNER,
    games: [draw('Evening draw', 'Вечерний тираж'), flight('Paper plane', 'Бумажный самолёт')],
  },
  'live-games': {
    id: 'LIVE_GAMES',
    partner: PARTNER,
    games: [draw('Twenty balls', 'Двадцать шаров'), flight('Glider', 'Планёр')],
  },
  'twain-sport': {
    id: 'TWAIN_SPORT',
    partner: PARTNER,
    games: [draw('Lucky twenty', 'Двадцатка'), flight('Tailwind', 'Попутный ветер')],
  },
  'sport-games': {
    id: 'SPORT_GAMES',
    partner: 'korvalincom',
    games: [draw('Shirt number', 'Номер на майке'), flight('Long flight', 'Дальний полёт')],
  },
  'turbo-games': { id: 'TURBO_GAMES', partner: PARTNER, games: turboGames },
  /** The same games as under `turbo-games`, but for play money. */
  'turbo-demo': { id: 'TURBO_GAMES', partner: '', games: turboGames },
} as const satisfies Record<string, Vendor>;
