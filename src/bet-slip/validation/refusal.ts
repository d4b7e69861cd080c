import type { ErrorPayload } from '@/api/errors';
import { getErrorsPayload } from '@/api/errors';
import { ErrorCode } from '@/core/wire';
import { EAllBasketErrors, ERROR_LIST_WHEN_MAKE_RE_REQUEST_BASKET } from '../vocabulary/errors';

interface Refusal {
  /**
   * The error codes to show to the user after the server has refused a bet. Empty if no code in the server's response
   * would help the user.
   */
  codes: string[];
  /** True if the bet slip in the app differs from the one that the server has stored. */
  isBasketOutdated: boolean;
}

interface Circumstances {
  outcomesCount: number;
  hasCompetitorConstraints: boolean;
}

const { BET_COMPETITOR_CONSTRAINT_ERROR, EVENT_CANCELED, CHANGED_COEFFICIENT } = EAllBasketErrors;

const isOutdating = (code: string) => ERROR_LIST_WHEN_MAKE_RE_REQUEST_BASKET.includes(code);

const isCompetitorRefusal = ({ code, details }: ErrorPayload, { hasCompetitorConstraints }: Circumstances) =>
  hasCompetitorConstraints &&
  code === EAllBasketErrors.CLIENT_BETS_BLOCK &&
  details?.schema === BET_COMPETITOR_CONSTRAINT_ERROR;

/**
 * Returns the error codes to show to the user if the response to a bet has the HTTP status 500. Most codes don't say
 * which outcome has caused the error, so they are only shown if the bet slip has just one outcome.
 */
const getFailureCodes = (codes: readonly string[], changedOdd: string, { outcomesCount }: Circumstances) => {
  if (codes.includes('BET_SYSTEM_ERROR')) return ['BET_SYSTEM_ERROR'];
  if (outcomesCount !== 1) return [];
  if (codes.includes('BET_EVENT_UNDEFINED')) return [EVENT_CANCELED];
  if (codes.includes(ErrorCode.BetSuspended)) return [ErrorCode.BetSuspended];
  return codes.includes(changedOdd) ? [CHANGED_COEFFICIENT] : [];
};

/** Returns all error codes in the server's response to a refused bet. */
export const readReasons = (error: ErrorPayload) =>
  (getErrorsPayload({ fetchInfo: { error } }) ?? []).flatMap(({ code }) => code ?? []);

const readRefusal = (error: ErrorPayload, circumstances: Circumstances): Refusal => {
  const codes = readReasons(error);
  switch (error.response?.status) {
    case 400:
      return {
        codes: isCompetitorRefusal(error, circumstances) ? [BET_COMPETITOR_CONSTRAINT_ERROR] : codes,
        isBasketOutdated: codes.some(isOutdating),
      };
    case 500:
      return {
        codes: getFailureCodes(codes, CHANGED_COEFFICIENT, circumstances),
        isBasketOutdated: codes.some(isOutdating),
      };
    default:
      return { codes: [], isBasketOutdated: false };
  }
};

const readFirstRefusal = (error: ErrorPayload, circumstances: Circumstances): Refusal => {
  const { code = '', response } = error;
  switch (response?.status) {
    case 400:
      return {
        codes: [isCompetitorRefusal(error, circumstances) ? BET_COMPETITOR_CONSTRAINT_ERROR : code],
        isBasketOutdated: isOutdating(code),
      };
    case 500:
      return {
        codes: getFailureCodes([code], 'BET_CHANGED_COEFFICIENT', circumstances),
        isBasketOutdated: isOutdating(code),
      };
    default:
      return { codes: [], isBasketOutdated: false };
  }
};

/**
 * Returns the function that reads why the server refused a bet. If the feature flag `BASKET_ERROR_HANDLE_IMPROVEMENTS`
 * is on, this function reads only the first error of the response, otherwise all.
 */
export const getRefusalReader = (isImproved: boolean) => (isImproved ? readFirstRefusal : readRefusal);
