import { stopTestSandboxes } from '../sandbox/server/testing';
import { type BrokenField, breakageNames, breakResponse, changeBodies, getFields } from './broken-responses';
import { getEndpoint, startNewApp } from './new-app';
import { createPicker } from './random';
import { screens, sendOtherUpdates, startFullSandbox } from './user-steps';

const { CASES = '3', SEED = '2', CASE } = process.env;

const ERROR_PAGE = 'We are already working on the problem';
const BROKEN_TEXT = /Invalid Date|undefined|\bnull\b|\bNaN\b|\[object Object\]/;

jest.spyOn(console, 'warn').mockImplementation(() => {});

interface Visit {
  texts: string[];
  /** The number of requests by endpoint. */
  requestCounts: Record<string, number>;
}
type VisitsByScreen = Record<string, Visit>;

/** What each screen shows and requests while the server works normally. */
let normalVisits: VisitsByScreen = {};
/** The fields that the responses of each endpoint contain while the server works normally. */
const knownFields = new Map<string, Set<string>>();

const collectFields = (endpoint: string, response: Response) =>
  changeBodies(response, (body) => {
    const fields = knownFields.get(endpoint) ?? new Set();
    for (const field of getFields(body)) fields.add(field);
    knownFields.set(endpoint, fields);
  });

/**
 * Returns an endpoint to which the screen has sent more than three times as many requests as it does without faulty
 * responses.
 */
const findRepeated = (screen: string, requestCounts: Visit['requestCounts']) => {
  const normalCounts = normalVisits[screen]?.requestCounts ?? {};
  return Object.keys(requestCounts).find(
    (endpoint) => (requestCounts[endpoint] ?? 0) > 3 * (normalCounts[endpoint] ?? 1),
  );
};

/**
 * Opens all screens one after another in the same instance of the app, because some screens use data that earlier ones
 * have loaded.
 */
const visitScreens = async (brokenFields: BrokenField[] = []) => {
  const visits: VisitsByScreen = {};
  let requestCounts: Visit['requestCounts'] = {};
  // Start a new simulated server for each call of `visitScreens`, so that the screens show the same matches and scores
  // each time. Any difference between two calls is then caused by faulty responses.
  const sandbox = await startFullSandbox();
  const app = await startNewApp(sandbox, async (request) => {
    const endpoint = getEndpoint(request);
    requestCounts[endpoint] = (requestCounts[endpoint] ?? 0) + 1;
    const response = await sandbox.handleRequest(request);
    if (brokenFields.length === 0) return collectFields(endpoint, response);
    const ownFields = brokenFields.filter((brokenField) => brokenField.endpoint === endpoint);
    return ownFields.length > 0 ? breakResponse(response, ownFields) : response;
  });
  try {
    for (const [name, open] of Object.entries(screens)) {
      open(app);
      await app.wait(1);
      sendOtherUpdates(sandbox);
      await app.wait(4);
      const texts = app.texts();
      const repeated = brokenFields.length > 0 && findRepeated(name, requestCounts);
      if (repeated) {
        // The app may repeat a failing request often at first. So wait for a minute before counting the requests.
        await app.wait(60);
        requestCounts = {};
        await app.wait(15);
        requestCounts = { [repeated]: requestCounts[repeated] ?? 0 };
      }
      visits[name] = { texts, requestCounts };
      requestCounts = {};
    }
  } finally {
    app.stop();
    await stopTestSandboxes();
  }
  return visits;
};

/**
 * The endpoints of sports and tournaments. The simulated server has only one league, so wrong data about it leaves most
 * screens empty. The test doesn't count this as a fault of the app.
 */
const ONLY_LEAGUE = /\/sports|counters|\/tournaments/;

const findFault = (visits: VisitsByScreen, brokenFields: BrokenField[]) => {
  const affectsOneRecord = brokenFields.every(
    ({ endpoint, field, extent }) => extent === 'one' && field.includes('*') && !ONLY_LEAGUE.test(endpoint),
  );
  for (const [name, { texts, requestCounts }] of Object.entries(visits)) {
    const brokenText = texts.find((text) => text.includes(ERROR_PAGE) || BROKEN_TEXT.test(text));
    if (brokenText) return `${name}: "${brokenText}"`;
    const normalTexts = normalVisits[name]?.texts ?? [];
    if (affectsOneRecord && texts.length < normalTexts.length / 2) {
      return `${name}: more than half of the texts are missing`;
    }
    const repeated = findRepeated(name, requestCounts);
    if (repeated) return `${name}: ${requestCounts[repeated]} requests to ${repeated}`;
  }
  return undefined;
};

/**
 * Returns descriptions of the faults to test. For example, `GET /api/events | items.*.id | null | one` means that the
 * id of one event is null.
 */
const chooseCases = () => {
  if (CASE) return CASE.split('\n');
  const pick = createPicker(Number(SEED));
  const chooseField = (extent: BrokenField['extent']) => {
    const [endpoint, fields] = pick(knownFields);
    return [endpoint, pick(fields), pick(breakageNames), extent].join(' | ');
  };
  return Array.from({ length: Number(CASES) }, () =>
    pick([
      () => chooseField('one'),
      () => chooseField('all'),
      () => `${chooseField('one')} & ${chooseField('one')}`,
    ])(),
  );
};

const parseBrokenField = (text: string) => {
  const [endpoint = '', field = '', breakage = '', extent = 'one'] = text.split(' | ');
  return { endpoint, field, breakage, extent } as BrokenField;
};

beforeAll(async () => {
  normalVisits = await visitScreens();
});

it('loses at most one record when a field of a response is broken', async () => {
  const faults: string[] = [];
  for (const text of chooseCases()) {
    const brokenFields = text.split(' & ').map(parseBrokenField);
    const fault = await visitScreens(brokenFields).then((visits) => findFault(visits, brokenFields), String);
    if (!fault) continue;
    faults.push(`${text} → ${fault.slice(0, 300)}`);
    // Print each fault as soon as it is found. Jest prints the faults only when the test ends, which can take an hour.
    process.stdout.write(`${faults.at(-1)}\n`);
  }
  expect(faults).toEqual([]);
}, 3_600_000);
