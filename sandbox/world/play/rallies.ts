import type { Dice } from '../random';
import type { Pair, RallyRules } from '../rules';
import { type MatchState, withOneMore } from './match-state';
import { unitPhases } from './phases';

/** To win a set or a tennis game, a side must reach `target` and lead by at least two. */
function hasWon(mine: number, theirs: number, target: number): boolean {
  return mine >= target && mine - theirs >= 2;
}

const tennisPoints = [0, 15, 30, 40];

/** Returns the score of a tennis game as it is announced. 50 stands for the advantage. */
function calledOut([home, away]: Pair): Pair {
  if (home < 4 && away < 4) return [tennisPoints[home] ?? 0, tennisPoints[away] ?? 0];
  if (home === away) return [40, 40];
  return home > away ? [50, 40] : [40, 50];
}

/**
 * Added to a tennis player's chance to win a point when serving. Between equal players, the chance is then 63% instead
 * of 50%.
 */
export const SERVE_EDGE = 0.13;

export function playRallies(rules: RallyRules, rates: Pair, dice: Dice): MatchState[] {
  const homeShare = rates[0] / (rates[0] + rates[1]);
  const course: MatchState[] = [];
  let sets: Pair = [0, 0];
  let finished: Pair[] = [];
  let tieBreaks: readonly (number | undefined)[] = [];
  let at = 0;
  let server: 0 | 1 = dice.happens(0.5) ? 0 : 1;

  const addState = (current: Pair | undefined, game: Pair | undefined, upset = false) => {
    const phases = unitPhases[rules.unit];
    const set = finished.length - (current ? 0 : 1);
    course.push({
      at,
      phase: phases[set] ?? 0,
      score: sets,
      periods: current ? [...finished, current] : finished,
      tieBreaks,
      ...(game && { game }),
      ...(rules.serve !== 'none' && { server: server === 0 ? 1 : 2 }),
      running: false,
      left: 0,
      upset,
      overtime: false,
    });
  };

  const rally = (edge: number): 0 | 1 => {
    at += Math.round(rules.secondsPerRally * dice.between(500, 1500));
    return dice.happens(homeShare + (server === 0 ? edge : -edge)) ? 0 : 1;
  };

  const playGame = (games: Pair, tieBreak: boolean): Pair => {
    let points: Pair = [0, 0];
    for (;;) {
      const winner = rally(SERVE_EDGE);
      points = withOneMore(points, winner);
      const [mine, theirs] = winner === 0 ? points : [points[1], points[0]];
      if (hasWon(mine, theirs, tieBreak ? 7 : 4)) return points;
      if (tieBreak && (points[0] + points[1]) % 2 === 1) server = server === 0 ? 1 : 0;
      addState(games, tieBreak ? points : calledOut(points));
    }
  };

  const playSet = (target: number): 0 | 1 => {
    let current: Pair = [0, 0];
    for (;;) {
      const tieBreak = rules.games === true && current[0] === target && current[1] === target;
      const points = rules.games ? playGame(current, tieBreak) : withOneMore([0, 0], rally(0));
      const winner = points[0] > points[1] ? 0 : 1;
      current = withOneMore(current, winner);
      const [mine, theirs] = winner === 0 ? current : [current[1], current[0]];
      if (rules.games) server = server === 0 ? 1 : 0;
      else if (rules.serve === 'winner') server = winner;
      else if ((current[0] + current[1]) % 2 === 0) server = server === 0 ? 1 : 0;
      if (tieBreak || hasWon(mine, theirs, target)) {
        finished = [...finished, current];
        tieBreaks = [...tieBreaks, tieBreak ? Math.min(...points) : undefined];
        return winner;
      }
      addState(current, rules.games ? [0, 0] : undefined);
    }
  };

  while (Math.max(...sets) < rules.setsToWin) {
    addState([0, 0], rules.games ? [0, 0] : undefined, finished.length > 0);
    if (finished.length > 0) at += 60_000;
    const last = finished.length === 2 * (rules.setsToWin - 1);
    sets = withOneMore(sets, playSet((last && rules.lastTarget) || rules.target));
  }
  addState(undefined, undefined);
  return course;
}
