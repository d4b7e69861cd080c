import { type Breach, breakAnswer, breakageNames, changeAnswer, fieldsOf } from './broken-answers';
import { screens, startFullSandbox } from './full-day';
import { questionOf, startNewApp } from './new-app';

/**
 * The same seed breaks the same fields. For a long hunt, and to repeat what it has found:
 *   for seed in $(seq 10); do CASES=100 SEED=$seed npx jest --selectProjects drills; done
 *   CASE='GET /api/events | items.*.id | null' npx jest --selectProjects drills
 */
const { CASES = '8', SEED = '2', CASE } = process.env;

const ERROR_PAGE = 'We are already working on the problem';
const NO_TEXT = /Invalid Date|undefined|\bNaN\b|\[object Object\]/;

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

/** Walks through all screens, or Home and those that need the broken answer. */
const walk = async (breach?: Breach) => {
  const day: Day = {};
  let asked: Visit['asked'] = {};
  // Each time the same matches stand as they stood on the good day.
  const sandbox = await startFullSandbox();
  const app = await startNewApp(sandbox, async (request) => {
    const question = questionOf(request);
    asked[question] = (asked[question] ?? 0) + 1;
    const answer = await sandbox.ask(request);
    if (!breach) return learn(question, answer);
    return question === breach.question ? breakAnswer(answer, breach) : answer;
  });
  try {
    for (const [name, open] of Object.entries(screens)) {
      if (breach && name !== 'Home' && !goodDay[name]?.asked[breach.question]) continue;
      open(app);
      await app.wait(5);
      const texts = app.texts();
      const repeated = breach && findRepeated(name, asked);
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
    await sandbox.stop();
  }
  return day;
};

/** The sandbox's quiet league plays football: without that sport there is nothing to see. */
const ONLY_SPORT = /\/sports/;

const findFault = (day: Day, { question, field }: Breach) => {
  const losesOneRecord = field.includes('*') && !ONLY_SPORT.test(question);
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

/** The same numbers for the same seed. */
const createDice = (seed: number) => {
  let state = seed;
  return <Side>(sides: Iterable<Side>) => {
    const all = [...sides];
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return all[Math.floor((state / 2 ** 32) * all.length)] as Side;
  };
};

const chooseBreaches = () => {
  if (CASE) return [CASE];
  const roll = createDice(Number(SEED));
  return Array.from({ length: Number(CASES) }, () => {
    const [question, fields] = roll(known);
    return [question, roll(fields), roll(breakageNames)].join(' | ');
  });
};

beforeAll(async () => {
  goodDay = await walk();
}, 60_000);

it('loses at most the record that has a broken field', async () => {
  const faults: string[] = [];
  for (const text of chooseBreaches()) {
    const [question = '', field = '', breakage = ''] = text.split(' | ');
    const breach = { question, field, breakage };
    const fault = await walk(breach).then((day) => findFault(day, breach), String);
    if (!fault) continue;
    faults.push(`${text} → ${fault}`);
    // A long hunt may be stopped, and Jest itself tells only at the end.
    process.stdout.write(`${faults.at(-1)}\n`);
  }
  expect(faults).toEqual([]);
}, 3_600_000);
