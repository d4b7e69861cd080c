import type { EventProbability, SandboxOptions, World } from '../sandbox';
import { startTestSandbox, stopTestSandboxes } from '../sandbox/server/testing';
import { createDice } from './dice';
import { questionOf, startNewApp } from './new-app';

/**
 * The same seed takes the same walks. For a long hunt, and to repeat what it has found:
 *   CASES=100 SEED=1 npx jest --selectProjects drills -- current-odds
 */
const { CASES = '1', SEED = '1' } = process.env;

const VISITS = 3;
/** In seconds. An older odd isn't on its way any more. */
const LONGEST_AGE = 12;

const MATCHES = [1001, 1002, 1003, 2004];
const GROUPS = ['Goals', 'Correct score', 'Team totals', 'Halves', 'Players', 'Corners', 'Statistics'];
const ODDS_AND_NAMES = /^GET \/api\/(events(\/\*)?|players)$/;

type Odd = Pick<EventProbability, 'eventId' | 'outcomeTypeId' | 'parameters' | 'odd'>;

const describeOdd = ({ eventId, outcomeTypeId, parameters, odd }: Odd) =>
  `${eventId}: ${[outcomeTypeId, ...parameters.map(({ value }) => value)].join(' ')} at ${odd}`;

const listOdds = (world: World) =>
  new Set(
    world
      .events({}, 'en')
      .flatMap(({ id }) => world.probabilities(id)?.markets ?? [])
      .flatMap(({ probabilities }) => probabilities.map(describeOdd)),
  );

/** Gives the first odds that could be pressed and were not the server's, and the way to them. */
const walk = async (seed: number, habits: SandboxOptions['habits']) => {
  // Seeds beside each other would begin alike.
  const roll = createDice(seed * 987_654_321);
  const sandbox = await startTestSandbox({ seed, habits });
  const { world, clock, faults } = sandbox;
  let lateness = 0;
  const app = await startNewApp(sandbox, async (request) => {
    const answer = await sandbox.ask(request);
    const wait = ODDS_AND_NAMES.test(questionOf(request)) ? roll([0, lateness]) : 0;
    if (wait > 0) await new Promise((resolve) => setTimeout(resolve, wait * 1000));
    return answer;
  });

  const pages = {
    home: () => app.open('Home'),
    'live matches': () => app.open('SportTab'),
    'second half': () => app.open('HomeLiveEvent', { eventId: 1001 }),
    'first half': () => app.open('HomeLiveEvent', { eventId: 1002 }),
    'just begun': () => app.open('HomeLiveEvent', { eventId: 1003 }),
    'next match': () => app.open('HomeLineEvent', { eventId: 2004 }),
  };
  const happenings = {
    nothing: () => {},
    'another group': () => app.press(roll(GROUPS)),
    'time leaps': () => clock.advance(roll([5, 15, 40]) * 60_000),
    'match suspended': () => world.setEventStatus(roll(MATCHES), 'EVENT_SUSPENDED'),
    'matches go on': () => {
      for (const { id, status } of world.events({ ids: MATCHES }, 'en'))
        if (status === 'EVENT_SUSPENDED') world.setEventStatus(id, 'EVENT_TRADING');
    },
    'market suspended': () => {
      const { eventId, markets = [] } = world.probabilities(roll(MATCHES)) ?? {};
      if (eventId && markets.length > 0)
        world.setTradingStatus(eventId, roll(markets).marketId, 'PROBABILITY_SUSPENDED');
    },
    'streams end': () => faults.dropStreams(),
    'streams begin anew': () => faults.refuseCursors(),
    'late answers': () => {
      lateness = roll([2, 4]);
    },
  };

  // It lies over all screens.
  await app.wait(1);
  app.press('Configure later');
  const way: string[] = [];
  let known: Set<string>[] = [];
  let count = 0;
  const take = async (steps: Record<string, () => void>) => {
    const name = roll(Object.keys(steps));
    way.push(name);
    steps[name]?.();
    // The stream tells of a leap before the next second has passed, in which odds may move again.
    for (const odd of listOdds(world)) known[0]?.add(odd);
    for (let seconds = roll([2, 5, 15]); seconds > 0; seconds--) {
      await app.wait(1);
      known = [listOdds(world), ...known.slice(0, LONGEST_AGE)];
      const odds: string[] = app.pressableOdds().map(describeOdd);
      count += odds.length;
      const wrong = odds.filter((odd) => !known.some((moment) => moment.has(odd)));
      if (wrong.length > 0) throw new Error(`${way.join(', ')}: ${wrong.length} odds, as ${wrong[0]}`);
    }
  };
  try {
    for (let visit = 0; visit < VISITS; visit++) {
      await take(pages);
      for (let step = 0; step < 3; step++) await take(happenings);
    }
    return count > 0 ? undefined : `${way.join(', ')}: no odds at all`;
  } catch (error) {
    return String(error);
  } finally {
    app.stop();
    await stopTestSandboxes();
  }
};

it.each<[string, SandboxOptions['habits']]>([
  ['', {}],
  ['NEW_OUTCOMES_STRUCT_ENABLED=off', {}],
  ['EVENT_SSE_PROBS', {}],
  ['EVENT_SSE_PROBS', { timelessOdds: true }],
  ['EVENT_SSE_PROBS,NEW_OUTCOMES_STRUCT_ENABLED=off', {}],
])(
  'lets no odds be pressed but those of the server, with the flags "%s" and the habits %j',
  async (flags, habits) => {
    process.env.FLAGS = flags;
    const found: string[] = [];
    for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
      const fault = await walk(seed, habits);
      if (!fault) continue;
      found.push(`${seed}: ${fault}`);
      // A long hunt may be stopped, and Jest itself tells only at the end.
      process.stdout.write(`${flags} ${found.at(-1)}\n`);
    }
    expect(found).toEqual([]);
  },
  3_600_000,
);
