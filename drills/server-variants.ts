import type { SandboxOptions } from '../sandbox';

type Values = Record<string, unknown>;
/** Rewrites the body of an answer, or a message. */
export type Change = (body: unknown) => void;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Gives each field of an answer anew: one that becomes nothing is left out. */
const eachField = (change: (value: unknown, name: string) => unknown) => {
  const rewrite: Change = (part) => {
    if (Array.isArray(part)) for (const item of part) rewrite(item);
    if (!isRecord(part)) return;
    for (const [name, value] of Object.entries(part)) {
      part[name] = change(value, name);
      rewrite(part[name]);
    }
  };
  return rewrite;
};

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && value.length === 0);

const withoutEmpty = (otherwise?: null): Change => {
  const rewrite = eachField((value) => (isEmpty(value) ? otherwise : value));
  return (body) => {
    const event = isRecord(body) && isRecord(body.event) ? body.event : {};
    const { outcomesCount } = event;
    rewrite(body);
    // In a message null says that the event is whole, and a number that it is all that has changed.
    if (outcomesCount !== undefined) event.outcomesCount = outcomesCount;
  };
};

export const leaveOut = withoutEmpty();

const FIRST_VERSION = 2n ** 62n;

/** What the server's answers become, or what the sandbox itself does in another way. */
export type Day = Change | SandboxOptions['habits'];

/** Servers that tell the same, each in its own way. */
export const days: Record<string, Day> = {
  'what is 0, false or empty is left out': leaveOut,
  'null stands for what is 0, false or empty': withoutEmpty(null),
  'numbers are text, and versions and times have 64 bits': eachField((value, name) => {
    if (typeof value !== 'number') return value;
    if (name === 'version') return FIRST_VERSION + BigInt(value) / 1000n;
    return name === 'timestamp' ? BigInt(value) * 1_000_000n : String(value);
  }),
  'versions are no numbers, and times are dates': eachField((value, name) => {
    if (typeof value !== 'number') return value;
    if (name === 'version') return `v${value}`;
    return name === 'timestamp' ? new Date(value).toISOString() : value;
  }),
  'odds are told as they were computed, nobody is at home, and empty lists have no body': {
    computedOdds: true,
    noHomeSide: true,
    noContent: true,
  },
  'lists are a moment behind, and tokens hold for a minute': {
    listsBehind: 2000,
    wholeSeconds: true,
    tokenLifetime: 60,
    refreshOnce: true,
    slowRenewals: 3000,
  },
};

/** Without its id a match can't be read, wherever it stands. What names it by that id still can. */
export const spoilMatch = (matchId: number): Change => {
  const spoil: Change = (part) => {
    if (typeof part !== 'object' || part === null) return;
    if (isRecord(part) && part.id === matchId && part.tournament) delete part.id;
    for (const inner of Object.values(part)) spoil(inner);
  };
  return spoil;
};
