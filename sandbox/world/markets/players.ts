import { words } from '../names/names';
import { PLAYERS, playerId } from '../names/squads';
import type { Book } from '../odds/book';
import type { Names } from '../types';
import type { Market, Price } from './market';

/** Each player's share of the team's goals. The first player scores most. */
const shares = Array.from({ length: PLAYERS }, (_, index) => 0.24 * 0.8 ** index);

const chanceOfMore = (expected: number, least: number) => {
  let fewer = 0;
  let chance = Math.exp(-expected);
  for (let count = 0; count < least; count += 1) {
    fewer += chance;
    chance *= expected / (count + 1);
  }
  return 1 - fewer;
};

/**
 * Returns the players who have scored since the bet was placed. They are chosen at random, because the simulation only
 * records which side has scored.
 */
function scorers({ view: { incidents, taken, sides, draw = () => 0 } }: Book): number[] {
  const before = taken ? taken.score[0] + taken.score[1] : 0;
  return (incidents.score ?? []).slice(before).flatMap(({ side }, index) => {
    let luck = draw(before + index + 1);
    const player = shares.findIndex((share) => {
      luck -= share;
      return luck < 0;
    });
    return player < 0 ? [] : playerId(sides[side][0]?.id ?? 0, player);
  });
}

interface PlayerMarket {
  chanceOf(expected: number, book: Book): number;
  /** Returns whether a bet on this player has won, for example because he has scored. Only known after the match. */
  isTrue(scorers: readonly number[], player: number): boolean;
}

function ofPlayers(id: number, title: Names, { chanceOf, isTrue }: PlayerMarket): Market {
  return {
    id,
    category: 'players',
    template: 'LK2Template',
    title,
    types: [{ name: words('Player', 'Игрок', 'Ойыншы', 'O‘yinchi', '球员') }],
    price(book, asked) {
      if (asked) return [[0, Number(isTrue(scorers(book), Number(asked.PLAYER_ID))), asked]];
      const { sides, rates, left } = book.view;
      // The app fills two columns with these odds, row by row. Alternate between home and away players, so that each
      // team has its own column.
      return shares.flatMap((share) =>
        sides.flatMap(([team], side): Price[] => {
          if (!team) return [];
          const expected = (rates[side] ?? 0) * left * share;
          return [[0, chanceOf(expected, book), { PLAYER_ID: playerId(team.id, shares.indexOf(share)) }]];
        }),
      );
    },
  };
}

/** Lets users bet on which players will score. Goals that were scored before the bet was placed don't count. */
export const playerMarkets: readonly Market[] = [
  ofPlayers(500, words('To score', 'Забьёт гол', 'Гол соғады', 'Gol uradi', '进球'), {
    chanceOf: (expected) => chanceOfMore(expected, 1),
    isTrue: (all, player) => all.includes(player),
  }),
  ofPlayers(
    501,
    words('Next to score', 'Забьёт следующим', 'Келесі голды соғады', 'Keyingi golni uradi', '下一个进球'),
    {
      chanceOf(expected, { view: { rates, left } }) {
        const all = (rates[0] + rates[1]) * left;
        return all > 0 ? (expected / all) * chanceOfMore(all, 1) : 0;
      },
      isTrue: ([next], player) => next === player,
    },
  ),
  ofPlayers(
    502,
    words(
      'To score twice or more',
      'Забьёт два и больше',
      'Екі не одан көп соғады',
      'Ikki va undan ko‘p uradi',
      '进两球以上',
    ),
    {
      chanceOf: (expected) => chanceOfMore(expected, 2),
      isTrue: (all, player) => all.filter((scorer) => scorer === player).length >= 2,
    },
  ),
];
