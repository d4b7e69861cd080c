import type { EventProbability, SandboxOptions, World } from '../sandbox';
import { startTestSandbox, stopTestSandboxes } from '../sandbox/server/testing';
import { getEndpoint, startNewApp } from './new-app';
import { createPicker } from './random';

const { CASES = '1', SEED = '1' } = process.env;

const VISITS = 3;
/** Old odds must disappear within this time after the server has changed them. */
const LONGEST_DELAY_SECONDS = 12;

const MATCHES = [1001, 1002, 1003, 2004];
const GROUPS = ['Goals', 'Correct score', 'Team totals', 'Halves', 'Players', 'Corners', 'Statistics'];
const DELAYED_ENDPOINTS = /^GET \/api\/(events(\/\*)?|players)$/;

type Odd = Pick<EventProbability, 'eventId' | 'outcomeTypeId' | 'parameters' | 'odd'>;

const describeOdd = ({ eventId, outcomeTypeId, parameters, odd }: Odd) =>
  `${eventId}: ${[outcomeTypeId, ...parameters.map(({ value }) => value)].join(' ')} at ${odd}`;

const getServerOdds = (world: World) =>
  new Set(
    world
      .events({}, 'en')
      .flatMap(({ id }) => world.probabilities(id)?.markets ?? [])
      .flatMap(({ probabilities }) => probabilities.map(describeOdd)),
  );

/**
 * Opens random pages of the app while odds change, matches are suspended and streams end. If outdated odds could be
 * pressed, returns a text with the steps that led to them.
 */
const findOutdatedOdds = async (seed: number, habits: SandboxOptions['habits']) => {
  // Multiply the seed, because similar seeds would start with similar random numbers.
  const pick = createPicker(seed * 987_654_321);
  const sandbox = await startTestSandbox({ seed, habits });
  const { world, clock, faults } = sandbox;
  let delaySeconds = 0;
  const app = await startNewApp(sandbox, async (request) => {
    const response = await sandbox.handleRequest(request);
    const seconds = DELAYED_ENDPOINTS.test(getEndpoint(request)) ? pick([0, delaySeconds]) : 0;
    if (seconds > 0) await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    return response;
  });

  const pages = {
    home: () => app.open('Home'),
    'live matches': () => app.open('SportTab'),
    'match in the second half': () => app.open('HomeLiveEvent', { eventId: 1001 }),
    'match in the first half': () => app.open('HomeLiveEvent', { eventId: 1002 }),
    'match that has just started': () => app.open('HomeLiveEvent', { eventId: 1003 }),
    'next match': () => app.open('HomeLineEvent', { eventId: 2004 }),
  };
  const changes = {
    nothing: () => {},
    'another market group': () => app.press(pick(GROUPS)),
    'time jumps forward': () => clock.advance(pick([5, 15, 40]) * 60_000),
    'a match is suspended': () => world.setEventStatus(pick(MATCHES), 'EVENT_SUSPENDED'),
    'suspended matches continue': () => {
      for (const { id, status } of world.events({ ids: MATCHES }, 'en'))
        if (status === 'EVENT_SUSPENDED') world.setEventStatus(id, 'EVENT_TRADING');
    },
    'a market is suspended': () => {
      const { eventId, markets = [] } = world.probabilities(pick(MATCHES)) ?? {};
      if (eventId && markets.length > 0)
        world.setTradingStatus(eventId, pick(markets).marketId, 'PROBABILITY_SUSPENDED');
    },
    'streams end': () => faults.dropStreams(),
    'streams can’t be continued': () => faults.refuseCursors(),
    'responses become slow': () => {
      delaySeconds = pick([2, 4]);
    },
  };

  await app.wait(1);
  // Close the dialog that offers to set up a PIN, because it covers all screens.
  app.press('Configure later');
  const stepNames: string[] = [];
  /** The server's odds in each of the last `LONGEST_DELAY_SECONDS`. The newest odds come first. */
  let recentOdds: Set<string>[] = [];
  let checkedCount = 0;
  const takeStep = async (steps: Record<string, () => void>) => {
    const name = pick(Object.keys(steps));
    stepNames.push(name);
    steps[name]?.();
    // After each step of the test, such as the suspension of a match, remember the server's odds at once. The app may
    // show them for a moment, even if the server changes them again within a second.
    for (const odd of getServerOdds(world)) recentOdds[0]?.add(odd);
    for (let seconds = pick([2, 5, 15]); seconds > 0; seconds--) {
      await app.wait(1);
      recentOdds = [getServerOdds(world), ...recentOdds.slice(0, LONGEST_DELAY_SECONDS)];
      const visibleOdds: string[] = app.pressableOdds().map(describeOdd);
      checkedCount += visibleOdds.length;
      const outdated = visibleOdds.filter((odd) => !recentOdds.some((odds) => odds.has(odd)));
      if (outdated.length > 0) {
        throw new Error(
          `${stepNames.join(', ')}: ${outdated.length} outdated odds, for example ${outdated[0]}`,
        );
      }
    }
  };
  try {
    for (let visit = 0; visit < VISITS; visit++) {
      await takeStep(pages);
      for (let step = 0; step < 3; step++) await takeStep(changes);
    }
    return checkedCount > 0 ? undefined : `${stepNames.join(', ')}: no odds were visible`;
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
  'lets users press only the server’s current odds, with the flags "%s" and the server options %j',
  async (flags, habits) => {
    process.env.FLAGS = flags;
    const faults: string[] = [];
    for (let seed = Number(SEED); seed < Number(SEED) + Number(CASES); seed++) {
      const fault = await findOutdatedOdds(seed, habits);
      if (!fault) continue;
      faults.push(`${seed}: ${fault}`);
      // Print outdated odds at once. Jest prints only at the end, and a long test may be stopped before.
      process.stdout.write(`${flags} ${faults.at(-1)}\n`);
    }
    expect(faults).toEqual([]);
  },
  3_600_000,
);

it.each<[failure: string, delaySeconds: number]>([
  ['slowly', 3],
  ['at once', 0],
])(
  'disables old odds when the user returns to the home page while the server fails %s',
  async (_, delaySeconds) => {
    process.env.FLAGS = '';
    const sandbox = await startTestSandbox();
    const { world } = sandbox;
    let failures = 0;
    const app = await startNewApp(sandbox, async (request) => {
      const isList = getEndpoint(request) === 'GET /api/events';
      if (isList && failures > 0) {
        failures -= 1;
        await new Promise((resolve) => setTimeout(resolve, delaySeconds * 1000));
        return new Response('', { status: 503 });
      }
      const response = await sandbox.handleRequest(request);
      if (getEndpoint(request) !== 'GET /api/events/updates') return response;
      // Delay each live update by a second, as on a slow network.
      const delay = new TransformStream({
        transform: async (message, controller) => {
          await new Promise((resolve) => setTimeout(resolve, 1000));
          controller.enqueue(message);
        },
      });
      return new Response(response.body?.pipeThrough(delay), response);
    });
    await app.wait(1);
    app.press('Configure later');
    const countOldOdds = () => {
      const current = getServerOdds(world);
      return app.pressableOdds().filter((odd) => !current.has(describeOdd(odd))).length;
    };
    try {
      app.open('ProfileTab');
      await app.wait(40);
      expect(app.state().eventsProvider.sse.topEvent.status.type).toBe('closed');
      // From now on, the server's odds stay the same, so any other odd in the app is an old one.
      world.freeze();
      failures = 2;
      app.open('Home');
      const old = [countOldOdds()];
      for (let second = 0; second < 20; second++) {
        await app.wait(1);
        old.push(countOldOdds());
      }
      expect(new Set(old)).toEqual(new Set([0]));
      expect(app.pressableOdds().length).toBeGreaterThan(0);
    } finally {
      app.stop();
      await stopTestSandboxes();
    }
  },
);
