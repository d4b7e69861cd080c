import { EClientTypes } from '@/core/config';
import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';

/**
 * Error codes of the bet slip. Some are sent by the server, such as `CLIENT_BETS_BLOCK`. Others are errors that the app
 * finds itself, such as `ODDS_OUTDATED`.
 */
export const EAllBasketErrors = {
  ...namesOf(
    'BETS_HAVE_DEPENDENT_EVENTS',
    'BETS_OUTCOMES_INEQUALITY',
    'BETS_INSUFFICIENT_BALANCE',
    'BETS_INSUFFICIENT_BONUS',
    'BETS_PAY_MAX_EXCEEDED',
    'EXPRESS_LENGTH',
    'SYSTEM_LENGTH',
    'EVENT_CANCELED',
    'ERROR',
    'EVENT_IS_OVER_DELETE',
    'CHOOSE_YOUR_BET_LIVE_OR_IN_LINE',
    'CHANGED_COEFFICIENT',
    'SUSPENDED',
    'MIN_AMOUNT_MUST_EXCEED',
    'COUPON_NOT_AVAILABLE',
    'COUPON_INSUFFICIENT_BETS_QUANTITY',
    'CLIENT_BETS_BLOCK',
    'BET_SUSPENDED',
    'INVALID_AMOUNT',
    'ODDS_OUTDATED',
    'STAKE_TOO_HIGH',
    'STAKE_UNREADABLE',
  ),
  BET_COMPETITOR_CONSTRAINT_ERROR: 'BetCompetitorConstraintError',
} as const;
export type EAllBasketErrors = (typeof EAllBasketErrors)[keyof typeof EAllBasketErrors];

export const ALL_BASKET_ERROR_MESSAGES: Partial<Record<string, TextKey>> = {
  BETS_EVENTS_MATCHED: 'coupon dependent outcomes',
  BETS_HAVE_DEPENDENT_EVENTS: 'coupon dependent outcomes',
  BETS_OUTCOMES_INEQUALITY: 'bets outcomes inequality code',
  BETS_PAY_MAX_EXCEEDED: 'exceeded maximum rate',
  BETS_SYSTEM_EXPRESS_LOWERING_BOUND: 'bets system express lowering bound',
  BETS_AMOUNT_LESS_THAN_ALLOWED: 'bets amount less than allowed',
  BETS_INSUFFICIENT_BALANCE: 'you do not have enough funds top up',
  BETS_INSUFFICIENT_BONUS_BALANCE: 'you do not have enough bonuses',
  BET_CHANGED_COEFFICIENT: 'coefficient has been changed',
  CLIENT_BETS_BLOCK: 'there is a betting ban on your account',
  COUPON_WRONG_MIN_ORDINAR_COEF: 'coupon wrong min ordinar coef',
  COUPON_WRONG_MAX_ORDINAR_COEF: 'coupon wrong max ordinar coef',
  COUPON_WRONG_MIN_EXPRESS_COEF: 'coupon wrong min express coef',
  COUPON_WRONG_MAX_EXPRESS_COEF: 'coupon wrong max express coef',
  COUPON_WRONG_MIN_COEF_INSIDE_EXPRESS: 'coupon wrong min coef inside express',
  COUPON_WRONG_MAX_COEF_INSIDE_EXPRESS: 'coupon wrong max coef inside express',
  COUPON_NOT_AVAILABLE: 'coupon not available code',
  COUPON_NOT_FOUND: 'coupon not found',
  COUPON_INSUFFICIENT_BETS_QUANTITY: 'coupon insufficient bets quantity code',
  BET_CHANGED_COEF_MULTIPLIER: 'bet changed coef multiplier',
  BET_EVENT_UNDEFINED: 'bet event undefined',
  BET_SUSPENDED: 'bet suspended',
  MIN_AMOUNT_MUST_EXCEED: 'amount must exceed min bet',
  INVALID_AMOUNT: 'invalid amount',
  SUSPENDED: 'acceptance has been suspended',
  EXPRESS_LENGTH: 'express hover text',
  SYSTEM_LENGTH: 'system hover text',
  EVENT_CANCELED: 'event canceled',
  ERROR: 'error',
  EVENT_IS_OVER_DELETE: 'event is over delete',
  BETS_INSUFFICIENT_BONUS: 'you do not have enough bonuses',
  CHOOSE_YOUR_BET_LIVE_OR_IN_LINE: 'choose your bet live or in line',
  BetCompetitorConstraintError: 'bets on some events unavailable',
};

export const getErrorMessageKey = (code: string): TextKey => ALL_BASKET_ERROR_MESSAGES[code] ?? 'error';

/**
 * If the server refuses a bet with one of these errors, the bet slip in the app differs from the one that the server
 * has stored.
 */
export const ERROR_LIST_WHEN_MAKE_RE_REQUEST_BASKET: readonly string[] = [
  'BETS_OUTCOMES_INEQUALITY',
  'BETS_HAVE_DEPENDENT_EVENTS',
  'BETS_PAY_MAX_EXCEEDED',
  'BET_CHANGED_COEFFICIENT',
];

/** With these HTTP statuses, the server refuses the access token, for example because it has expired. */
export const BASKET_STATUS_ERRORS: readonly number[] = [401, 403];

/**
 * If a bet has several errors, the user sees the messages of `TOP` errors first. A balance that is too low is a
 * `BOTTOM` error.
 */
export const EDisplayType = { TOP: 0, BOTTOM: 1 } as const;
export type EDisplayType = (typeof EDisplayType)[keyof typeof EDisplayType];

const WEB_BOTTOM_ERRORS: readonly string[] = ['BETS_INSUFFICIENT_BALANCE', 'BETS_INSUFFICIENT_BONUS'];
const MOBILE_BOTTOM_ERRORS: readonly string[] = ['EXPRESS_LENGTH', 'SYSTEM_LENGTH', ...WEB_BOTTOM_ERRORS];

const BOTTOM_ERRORS: Partial<Record<string, readonly string[]>> = {
  [EClientTypes.WEB_DESKTOP]: WEB_BOTTOM_ERRORS,
  [EClientTypes.WEB_MOBILE]: MOBILE_BOTTOM_ERRORS,
  [EClientTypes.NATIVE_IOS]: MOBILE_BOTTOM_ERRORS,
  [EClientTypes.NATIVE_ANDROID]: MOBILE_BOTTOM_ERRORS,
};

interface Client {
  CLIENT_TYPE: string;
}

export const getDisplayTypeError = (code: string, { CLIENT_TYPE }: Client): EDisplayType => {
  const bottom = BOTTOM_ERRORS[CLIENT_TYPE];
  return !bottom || bottom.includes(code) ? EDisplayType.BOTTOM : EDisplayType.TOP;
};

export interface FormattedError {
  code: string;
  message: TextKey;
  displayType: EDisplayType;
}

export const getFormattedErrors = (codes: readonly string[], client: Client): FormattedError[] =>
  codes.map((code) => ({
    code,
    message: getErrorMessageKey(code),
    displayType: getDisplayTypeError(code, client),
  }));
