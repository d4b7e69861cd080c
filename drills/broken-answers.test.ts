import { stopTestSandboxes } from '../sandbox/server/testing';
import { type Breach, breakAnswer, breakageNames, changeAnswer, fieldsOf } from './broken-answers';
import { createDice } from './dice';
import { moveOn, screens, startFullSandbox } from './full-day';
import { questionOf, startNewApp } from './new-app';

/**
 * The same seed breaks the same fields. For a long hunt, also with other features, and to repeat what it has found:
 *   for seed in $(seq 10); do CASES=100 SEED=$seed npx jest --selectProjects drills; done
 *   FLAGS=CASHOUT CASE='GET /api/events | items.*.id | null | one' npx jest --selectProjects drills
 */
const { CASES = '3', SEED = '2', CASE } = process.env;

const ERROR_PAGE = 'We are already working on the problem';
const NO_TEXT = /Invalid Date|undefined|\bnull\b|\bNaN\b|\[object Object\]/;

jest.spyOn(console, 'warn').mockImplementation(() => {});

interface Visit {
  texts: string[];
  /** How often each question was asked. */
  asked: Record<string, number>;
}
type Day = Record<string, Visit>;

let goodDay: Day = {};
/** What is answered on a good day: the fields by question. */
const known = new Map<string, Set<string>>();

const learn = (question: string, answer: Response) =>
  changeAnswer(answer, (body) => {
    const fields = known.get(question) ?? new Set();
    for (const field of fieldsOf(body)) fields.add(field);
    known.set(question, fields);
  });

const findRepeated = (screen: string, asked: Visit['asked']) => {
  const good = goodDay[screen]?.asked ?? {};
  return Object.keys(asked).find((question) => (asked[question] ?? 0) > 3 * (good[question] ?? 1));
};

/** Walks through all screens: any may read what was asked for by one before it. */
const walk = async (breaches: Breach[] = []) => {
  const day: Day = {};
  let asked: Visit['asked'] = {};
  // Each time the same matches stand as they stood on the good day.
  const sandbox = await startFullSandbox();
  const app = await startNewApp(sandbox, async (request) => {
    const question = questionOf(request);
    asked[question] = (asked[question] ?? 0) + 1;
    const answer = await sandbox.ask(request);
    if (breaches.length === 0) return learn(question, answer);
    const own = breaches.filter((breach) => breach.question === question);
    return own.length > 0 ? breakAnswer(answer, own) : answer;
  });
  try {
    for (const [name, open] of Object.entries(screens)) {
      open(app);
      await app.wait(1);
      moveOn(sandbox);
      await app.wait(4);
      const texts = app.texts();
      const repeated = breaches.length > 0 && findRepeated(name, asked);
      if (repeated) {
        // What doesn't come is asked for again, but not for ever as often as at first.
        await app.wait(60);
        asked = {};
        await app.wait(15);
        asked = { [repeated]: asked[repeated] ?? 0 };
      }
      day[name] = { texts, asked };
      asked = {};
    }
  } finally {
    app.stop();
    await stopTestSandboxes();
  }
  return day;
};

/** The sandbox has one league in its quiet days: without that or its sport there is nothing to see. */
const ONLY_LEAGUE = /\/sports|counters|\/tournaments/;

const findFault = (day: Day, breaches: Breach[]) => {
  const losesOneRecord = breaches.every(
    ({ question, field, extent }) => extent === 'one' && field.includes('*') && !ONLY_LEAGUE.test(question),
  );
  for (const [name, { texts, asked }] of Object.entries(day)) {
    const wrong = texts.find((text) => text.includes(ERROR_PAGE) || NO_TEXT.test(text));
    if (wrong) return `${name}: "${wrong}"`;
    const textsBefore = goodDay[name]?.texts ?? [];
    if (losesOneRecord && texts.length < textsBefore.length / 2) return `${name}: hardly anything left`;
    const repeated = findRepeated(name, asked);
    if (repeated) return `${name}: ${asked[repeated]} times ${repeated}`;
  }
  return undefined;
};

const chooseCases = () => {
  if (CASE) return CASE.split('\n');
  const roll = createDice(Number(SEED));
  const chooseBreach = (extent: Breach['extent']) => {
    const [question, fields] = roll(known);
    return [question, roll(fields), roll(breakageNames), extent].join(' | ');
  };
  return Array.from({ length: Number(CASES) }, () =>
    roll([
      () => chooseBreach('one'),
      () => chooseBreach('all'),
      () => `${chooseBreach('one')} & ${chooseBreach('one')}`,
    ])(),
  );
};

const toBreach = (text: string) => {
  const [question = '', field = '', breakage = '', extent = 'one'] = text.split(' | ');
  return { question, field, breakage, extent } as Breach;
};

beforeAll(async () => {
  goodDay = await walk();
});

it('loses at most the record that has a broken field', async () => {
  const faults: string[] = [];
  for (const text of chooseCases()) {
    const breaches = text.split(' & ').map(toBreach);
    const fault = await walk(breaches).then((day) => findFault(day, breaches), String);
    if (!fault) continue;
    faults.push(`${text} → ${fault.slice(0, 300)}`);
    // A long hunt may be stopped, and Jest itself tells only at the end.
    process.stdout.write(`${faults.at(-1)}\n`);
  }
  expect(faults).toEqual([]);
}, 3_600_000);
