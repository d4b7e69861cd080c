import { countMade, playIncidents } from '../play/incidents';
import { playTimed } from '../play/timed';
import { Dice } from '../random';
import { rulesOf, type TimedRules } from '../rules';
import { tallyOfScore, timedOutlook } from './timed-outlook';

const MINUTE = 60_000;

it.each([
  [[25, 25], { home: 0, draw: 1, away: 0 }],
  [[26, 25], { home: 1, draw: 0, away: 0 }],
  [[44, 61], { home: 0, draw: 0, away: 1 }],
] as const)('knows who has won a handball match that ended %j', (score, result) => {
  const handball = rulesOf(112) as TimedRules;
  expect(timedOutlook(handball, handball.rates, score, 0, false)).toMatchObject(result);
});

it.each([102, 112, 114])('gives a result of sport %i the same chance in all markets', (sportId) => {
  const rules = rulesOf(sportId) as TimedRules;
  for (const left of [1, 0.5, 0.1]) {
    const outlook = timedOutlook(rules, rules.rates, [0, 0], left, false);
    const tally = tallyOfScore(rules, [0, 0], [rules.rates[0] * left, rules.rates[1] * left]);
    for (const name of ['total', 'lead'] as const) {
      const { mean, above } = outlook[name];
      for (const line of [-7.5, -2.5, 0.5, 5.5].map((distance) => Math.round(mean) + distance))
        expect(Math.abs(above(line) - tally.spread(name).above(line))).toBeLessThan(0.02);
    }
  }
});

it('settles bets on a part of a football match by the minute of each goal, and counts added time as its last', () => {
  const football = rulesOf(100) as TimedRules;
  const intervals = Array.from({ length: 6 }, (_, index) => index * 15);
  for (let seed = 0; seed < 100; seed += 1) {
    const course = playTimed(football, [4, 4], new Dice(seed));
    const goals = course.filter(({ score }, index) => score !== (course[index - 1]?.score ?? score));
    const minutes = goals.map(({ clock = 0, periods }) =>
      Math.min(clock / MINUTE, periods.length === 1 ? 44 : 89),
    );
    const { score } = playIncidents(course, { hasCounters: false, edge: [1, 1] }, new Dice(seed));
    for (const start of intervals) {
      const [home, away] = countMade(score, { from: start / 90, to: (start + 15) / 90 });
      expect(home + away).toBe(minutes.filter((minute) => minute >= start && minute < start + 15).length);
    }
  }
});
