import { CHOICES, flightTime, numberDrawn, oddsInFlight, oddsOfChoice, reachOf } from './rules';

const ROUNDS = 10_000;
const reaches = Array.from({ length: ROUNDS }, (_, index) => reachOf((index + 0.5) / ROUNDS));

/**
 * Returns the share of all stakes that a game pays back over many rounds if every bet has these odds. `reach` is the
 * highest odds that a round pays.
 */
const paidBack = (odds: number, wins: (reach: number) => boolean) =>
  (odds * reaches.filter(wins).length) / ROUNDS;

it('games pay back 95 % of all stakes, whatever the player chooses', () => {
  for (const choice of CHOICES) {
    expect(paidBack(oddsOfChoice(choice), (reach) => numberDrawn(reach) <= choice)).toBeCloseTo(0.95, 2);
  }
  for (const time of [1000, 10_000, 40_000]) {
    expect(paidBack(oddsInFlight(time), (reach) => flightTime(reach) > time)).toBeCloseTo(0.95, 1);
  }
  expect(Math.max(...reaches.map(flightTime))).toBe(60_000);
});
