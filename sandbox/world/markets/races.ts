import { words } from '../names/names';
import type { Competitor, Names } from '../types';
import type { Market, Price } from './market';

/** Each runner's chance to win, compared with the first one, who is the favourite. */
const strengthOf = (index: number) => 0.8 ** index;

/** Returns each runner's chance to be among the first `places` at the finish. */
function chancesOf(strengths: readonly number[], places: number): number[] {
  const sum = strengths.reduce((all, strength) => all + strength, 0);
  const chances = strengths.map((strength) => strength / sum);
  if (places === 1) return chances;
  return chances.reduce((all, chance, winner) => {
    const behind = chancesOf(strengths.with(winner, 0), places - 1);
    return all.map((other, index) => other + chance * (behind[index] ?? 0));
  }, chances);
}

/** Returns the runners in the order in which they finish. `draw` returns a random number from 0 up to 1 for each key. */
export function finishOf(runners: readonly Competitor[], draw: (key: number) => number): Competitor[] {
  // If each runner needs such a random time, the chances to win are proportional to the strengths.
  const times = new Map(runners.map((runner, index) => [runner, -Math.log(draw(index)) / strengthOf(index)]));
  return runners.toSorted((one, other) => (times.get(one) ?? 0) - (times.get(other) ?? 0));
}

const ofPlaces = (id: number, places: number, name: Names): Market => ({
  id,
  category: 'result',
  template: 'LK2Template',
  title: name,
  types: [{ name }],
  price({ view: { sides, draw } }) {
    const runners = sides.flat();
    const first = draw && finishOf(runners, draw).slice(0, places);
    const chances = chancesOf(
      runners.map((_, index) => strengthOf(index)),
      places,
    );
    return runners.map((runner, index): Price => {
      const chance = first ? Number(first.includes(runner)) : (chances[index] ?? 0);
      return [0, chance, { COMPETITOR_ID: runner.id }];
    });
  },
});

export const raceMarkets: readonly Market[] = [
  ofPlaces(540, 1, words('Winner', 'Победитель', 'Жеңімпаз', 'G‘olib', '获胜方')),
  ofPlaces(541, 3, words('Top 3', 'В тройке лучших', 'Үздік үштікте', 'Kuchli uchlikda', '前三名')),
];
