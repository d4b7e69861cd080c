import { kindEntries, kinds } from './kinds';
import type { Order, ReportedResult } from './order';

/**
 * Returns the result that a message of the app reports, by the kinds of requests that the message may be about. For
 * example, "Bet successfully placed" means "made" for a "bet" or a "quick bet".
 */
export const readMessage = (text: string) =>
  new Map(
    kindEntries.flatMap(([kind, { messages }]) => {
      const [, result] = messages.find(([pattern]) => pattern.test(text)) ?? [];
      return result ? [[kind, result] as const] : [];
    }),
  );

export const readSum = (text: string) => {
  const sum = text.match(/(?:for|the amount|Withdrawn: -)\s*([\d\s]+(?:[.,]\d+)?)\s*₸/)?.[1];
  return sum && Number(sum.replace(/\s/g, '').replace(',', '.'));
};

/** If a quick bet has no response after 16 to 18 seconds, the app tells the user that its result is unclear. */
const isWhenSilenceIsReported = (waitMs: number) => waitMs >= 16_000 && waitMs < 18_000;

/**
 * Returns whether the HTTP status justifies the result that the app has shown for a bet, cash-out or withdrawal. For
 * example, status 400 justifies "not made". Status 0 means that the connection was lost.
 */
const isExplainedBy = (status: number, reported: ReportedResult) =>
  reported === 'not made' ? status >= 400 : status === 0 || status >= 500;

interface Message {
  at: number;
  result: ReportedResult;
  text: string;
}

/**
 * Guesses which bet, cash-out or withdrawal a message to the user is about. For example, "The bet was not placed"
 * doesn't say which of the user's bets is meant.
 */
export const findSubject = (
  open: Order[],
  { at, result, text }: Message,
  endsRunBetween: (from: number, to: number) => boolean,
) => {
  const conditions: ((order: Order) => unknown)[] =
    result === 'made'
      ? [({ madeCount, reported }) => madeCount && reported === 'not made', ({ madeCount }) => madeCount]
      : [
          // The app usually says "The bet was not placed" after it has said that the result of this bet is unclear.
          // So the message is probably about a bet with an unclear result.
          ({ kind, reported }) =>
            /^The bet was not placed/.test(text) &&
            reported === 'unclear' &&
            (kinds[kind].isNamedIn?.(text) ?? true),
          ({ reported }) => /^The bet was not (placed|cashed out)/.test(text) && reported === 'unclear',
          // If the app reports a failure less than a second after the user has pressed the button, the app itself has
          // refused the bet, cash-out or withdrawal, without sending a request.
          ({ reported, request, pressedAt }) =>
            result === 'not made' && !reported && request === undefined && at - pressedAt < 1000,
          // If the server doesn't respond to a quick bet, the app tells the user after 16 to 18 seconds that the
          // result is unclear.
          ({ reported, request, response, pressedAt }) =>
            result === 'unclear' &&
            !reported &&
            request &&
            !response &&
            isWhenSilenceIsReported(at - pressedAt),
          ({ reported, response }) => !reported && response && isExplainedBy(response.status, result),
          ({ reported, response }) =>
            !reported && response && (response.status === 0 || response.status >= 400),
          // After a restart or a log-out, the app ignores the response, and may report only later that the result is
          // unclear. The results of earlier requests were already reported.
          ({ reported, request, pressedAt }) =>
            result === 'unclear' && !reported && request && endsRunBetween(pressedAt, at),
          ({ reported, response }) =>
            reported !== 'not made' && response && isExplainedBy(response.status, 'unclear'),
          ({ reported, madeCount, request }) => !reported && !madeCount && request,
          ({ reported, madeCount }) => !reported && !madeCount,
          ({ reported, isReportUncertain }) => reported !== 'not made' || isReportUncertain,
        ];
  for (const condition of conditions) {
    const order = open.findLast(condition);
    if (order) return order;
  }
  return undefined;
};
