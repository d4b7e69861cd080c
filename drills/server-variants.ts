import type { SandboxOptions } from '../sandbox';

type Fields = Record<string, unknown>;
/** Changes the JSON body of a response, or the JSON in one server-sent event. */
export type Change = (body: unknown) => void;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Returns a function that replaces the value of each field in a server response. If the new value is undefined, the
 * field is left out.
 */
const replaceValues = (replace: (value: unknown, name: string, owner: Fields) => unknown) => {
  const change: Change = (part) => {
    if (Array.isArray(part)) for (const item of part) change(item);
    if (!isRecord(part)) return;
    for (const [name, value] of Object.entries(part)) {
      part[name] = replace(value, name, part);
      change(part[name]);
    }
  };
  return change;
};

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && value.length === 0);

const replaceEmptyValues = (replacement?: null): Change => {
  // Replace 0, false and empty values in the server's response by `replacement`. Keep the empty short names of
  // outcomes, because the app would otherwise show their full names.
  const change = replaceValues((value, name) =>
    isEmpty(value) && name !== 'shortName' ? replacement : value,
  );
  return (body) => {
    const event = isRecord(body) && isRecord(body.event) ? body.event : {};
    const { outcomesCount } = event;
    change(body);
    // Keep `outcomesCount` unchanged, because null and 0 mean different things in a live update: with null, the update
    // describes the whole event, and with a number, it only contains changes.
    if (outcomesCount !== undefined) event.outcomesCount = outcomesCount;
  };
};

export const leaveOutEmptyValues = replaceEmptyValues();

const FIRST_VERSION = 2n ** 62n;

/** The simulated server sends the numbers in these fields as text, but other servers don't. */
const NUMBERS_AS_TEXT = ['id', 'accountId', 'clientId', 'userId', 'login', 'appliedCouponId', 'value'];

/** Sends ids and parameters as numbers if the simulated server sends them as text, and the other way round. */
const swapTypes = replaceValues((value, name, owner) => {
  // The simulated server never sends coupons for the bet slip, or filters with a value. Add some that have no effect.
  if (name === 'appliedCouponIds') return [60_001];
  if (name === 'filteredBy' && Array.isArray(owner.groupedBy)) {
    return { ...Object(value), parameters: owner.groupedBy.map((type) => ({ type, value: 1 })) };
  }
  if (name === 'imageId') return Number.parseInt(String(value), 36);
  if (name === 'providerId' || (name === 'id' && 'rendered_text' in owner)) return `no. ${value}`;
  return NUMBERS_AS_TEXT.includes(name) && value === String(Number(value)) ? Number(value) : value;
});

/**
 * How a server differs from the usual simulated server: either its responses are changed, or it runs with other
 * options.
 */
export type ServerVariant = Change | SandboxOptions['habits'];

/** Servers that send the same information in different ways. The app must show the same texts with all of them. */
export const serverVariants: Record<string, ServerVariant> = {
  'leaves out 0, false and empty values': leaveOutEmptyValues,
  'sends null instead of 0, false and empty values': replaceEmptyValues(null),
  'sends numbers as text, with 64-bit versions and times': replaceValues((value, name) => {
    if (typeof value !== 'number') return value;
    if (name === 'version') return FIRST_VERSION + BigInt(value) / 1000n;
    return name === 'timestamp' ? BigInt(value) * 1_000_000n : String(value);
  }),
  'sends versions as text, and times as dates': replaceValues((value, name) => {
    if (typeof value !== 'number') return value;
    if (name === 'version') return `v${value}`;
    return name === 'timestamp' ? new Date(value).toISOString() : value;
  }),
  'sends numeric ids and parameters as numbers, and other ids as text': swapTypes,
  'sends unrounded odds, no home teams, and empty lists without a body': {
    computedOdds: true,
    noHomeSide: true,
    noContent: true,
  },
  'lists new entries late, and gives out tokens for one minute': {
    listDelayMs: 2000,
    wholeSeconds: true,
    tokenLifetime: 60,
    refreshOnce: true,
    slowRenewals: 3000,
  },
};

/** Deletes the id of a match wherever a response contains the match itself. Bets on this match still contain the id. */
export const deleteMatchId = (matchId: number): Change => {
  const change: Change = (part) => {
    if (typeof part !== 'object' || part === null) return;
    if (isRecord(part) && part.id === matchId && part.tournament) delete part.id;
    for (const inner of Object.values(part)) change(inner);
  };
  return change;
};
