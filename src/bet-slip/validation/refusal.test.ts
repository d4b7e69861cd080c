import type { ErrorPayload } from '@/api/errors';
import { getRefusalReader } from './refusal';

const createError = (status: number, ...codes: string[]): ErrorPayload => ({
  code: codes[0],
  response: { status, statusText: '', headers: {}, data: { errors: codes.map((code) => ({ code })) } },
});

/** Returns the error codes that the slip stores, followed by "+" if the slip must reload its basket. */
const read = (isImproved: boolean, error: ErrorPayload, outcomesCount: number) => {
  const circumstances = { outcomesCount, hasCompetitorConstraints: true };
  const { codes, isBasketOutdated } = getRefusalReader(isImproved)(error, circumstances);
  return codes.join() + (isBasketOutdated ? '+' : '');
};

it.each<[ErrorPayload, number, string, string]>([
  [
    createError(400, 'BETS_PAY_MAX_EXCEEDED', 'COUPON_NOT_FOUND'),
    1,
    'BETS_PAY_MAX_EXCEEDED,COUPON_NOT_FOUND+',
    'BETS_PAY_MAX_EXCEEDED+',
  ],
  [
    createError(400, 'COUPON_NOT_FOUND', 'BETS_OUTCOMES_INEQUALITY'),
    1,
    'COUPON_NOT_FOUND,BETS_OUTCOMES_INEQUALITY+',
    'COUPON_NOT_FOUND',
  ],
  [
    { ...createError(400, 'CLIENT_BETS_BLOCK'), details: { schema: 'BetCompetitorConstraintError' } },
    2,
    'BetCompetitorConstraintError',
    'BetCompetitorConstraintError',
  ],
  [createError(500, 'BET_SUSPENDED'), 1, 'BET_SUSPENDED', 'BET_SUSPENDED'],
  [createError(500, 'BET_EVENT_UNDEFINED'), 1, 'EVENT_CANCELED', 'EVENT_CANCELED'],
  [createError(500, 'BET_SUSPENDED'), 2, '', ''],
  [createError(500, 'BET_SUSPENDED', 'BET_SYSTEM_ERROR'), 1, 'BET_SYSTEM_ERROR', 'BET_SUSPENDED'],
  [createError(500, 'BET_CHANGED_COEFFICIENT'), 1, '+', 'CHANGED_COEFFICIENT+'],
  [createError(400, 'BET_CHANGED_COEFFICIENT'), 1, 'BET_CHANGED_COEFFICIENT+', 'BET_CHANGED_COEFFICIENT+'],
  [createError(429, 'TOO_MANY_REQUESTS'), 1, '', ''],
  [{ code: 'UNKNOWN' }, 1, '', ''],
])(
  'reads %j with %i outcomes as "%s", or as "%s" with BASKET_ERROR_HANDLE_IMPROVEMENTS',
  (error, count, codes, codesImproved) => {
    expect([read(false, error, count), read(true, error, count)]).toEqual([codes, codesImproved]);
  },
);
