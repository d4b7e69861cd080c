import type { Sandbox } from '../../sandbox';
import type { Dice } from './dice';
import type { Kind } from './log';
import type { ReportedResult } from './order';

export const CARD = '4000123412341234';

/** How the user places bets, cash-outs and withdrawals through the app's screens. */
export interface User {
  bet(sum: number): Promise<unknown>;
  quickBet(sum: number): Promise<unknown>;
  cashOut(): Promise<unknown>;
  withdrawal(sum: number, card: string, codes?: string[]): Promise<unknown>;
}

/**
 * The fields of a request that contain the amount of a bet, cash-out or withdrawal, in hundredths of the currency unit.
 */
interface OrderBody {
  items?: { bet: number }[];
  betCreationMethod?: string;
  cashoutAmount?: number;
  amount?: number;
}

interface KindOfOrder {
  /** The beginning of test titles, such as "a bet" in "a bet that the browser sends twice". */
  title: string;
  /**
   * The path to which the app sends a bet, cash-out or withdrawal, and from which it reads the list of earlier ones.
   */
  path: string;
  /**
   * Returns the amount in a request's body. Quick bets have the same path as bets from the bet slip, so the function
   * for quick bets returns undefined for bets from the bet slip, and vice versa.
   */
  readSum(body: OrderBody): number | undefined;
  /** Places a bet, cash-out or withdrawal. `card` is the number of the bank card that receives a withdrawal. */
  place(user: User, sum: number, card?: string): Promise<unknown>;
  /**
   * Places a bet, cash-out or withdrawal with random details, such as another bank card. If this function is missing,
   * the tests call `place` instead.
   */
  placeRandomly?(user: User, sum: number, dice: Dice): Promise<unknown>;
  /**
   * Tests with random actions choose between bets, quick bets, cash-outs and withdrawals. With a higher weight, they
   * choose this one more often.
   */
  weight: number;
  /**
   * The app's messages about a bet, cash-out or withdrawal, each with the result that it reports. The first pattern
   * that matches a message counts.
   */
  messages: [RegExp, ReportedResult][];
  /**
   * Finds the user's last bet or withdrawal on the server. Returns a function that cancels it and gives the money back.
   * Undefined for cash-outs, because the server never cancels them.
   */
  findLast: ((world: Sandbox['world'], accountId: string) => (() => void) | undefined) | undefined;
  /**
   * Whether the simulated server refuses a request that arrives twice. If it doesn't, the tests don't deliver the copy
   * and respond to the app with an error, like a real server.
   */
  refusesCopies: boolean;
  /**
   * True if an equal second bet or withdrawal is probably a mistake, because the user doesn't know the result of the
   * first one yet. The app must then not send the second one.
   */
  isRepeatedByMistake: boolean;
  /**
   * True for cash-outs. After a restart, the app needn't report that a cash-out failed. The user sees this in the list
   * of bets, where the bet still has a cash-out button.
   */
  isOfferedAgain?: true;
  /**
   * True for withdrawals. If the response to a withdrawal is lost, the server may still make the withdrawal later. So
   * the app must not report a failure, only that the result is unclear.
   */
  mayStayUnclear?: true;
  /**
   * True for withdrawals. If the user starts a second withdrawal while the result of the first is unknown, the app
   * waits for this result. If the first was successful, the app tells the user and doesn't send the second, even if its
   * amount is different.
   */
  isStoppedBySuccess?: true;
  /**
   * Within this time after the user's press, the app must report that the bet was placed, that it wasn't, or that this
   * is unclear. Only needed for quick bets, because no screen shows their progress.
   */
  firstReportSeconds?: number;
  /**
   * Within this time after the server has refused a withdrawal, the app must tell the user. Bets and cash-outs have a
   * shorter limit. Before the app reports that a withdrawal was refused, it waits up to ten seconds for the server's
   * list of withdrawals.
   */
  refusalReportSeconds?: number;
  /**
   * If the server responds with status 500 or 503 and hasn't placed the bet, the app must tell the user so within this
   * time. The time starts when the user presses the button that places the bet.
   */
  finalReportSeconds?: number;
  /** Guesses from the text of a message in the app whether the message is about this kind of bet. */
  isNamedIn?(text: string): boolean;
}

const sumOf = ({ items = [] }: OrderBody) => items.reduce((total, { bet }) => total + bet, 0);
const isQuickBet = ({ betCreationMethod }: OrderBody) => betCreationMethod === 'QUICK_BET';

const bet = {
  path: '/api/bets',
  weight: 4,
  messages: [
    [/^Bet successfully placed/, 'made'],
    [/^The bet was not placed/, 'not made'],
    [/^We don't know yet whether your bet was placed/, 'unclear'],
    [
      /^(An error occured|Unable to place a bet|The maximum bet|The bet amount is too small|Betting is suspended|Event unavailable|The odds|Odds)/,
      'not made',
    ],
  ],
  findLast: ({ bookmaker }, accountId) => {
    const [last] = bookmaker.bets(accountId);
    return last && (() => bookmaker.cancel(last));
  },
  // After a status 500 or 503, the server may still place the bet for up to a minute, so the app must wait before it
  // reports a failure. Two slow requests for the list of bets may take another 20 seconds.
  finalReportSeconds: 80,
} satisfies Partial<KindOfOrder>;

/** How the tests place and recognise bets, cash-outs and withdrawals. */
export const kinds: Record<Kind, KindOfOrder> = {
  bet: {
    ...bet,
    title: 'a bet',
    readSum: (body) => (isQuickBet(body) ? undefined : sumOf(body)),
    place: (user, sum) => user.bet(sum),
    refusesCopies: true,
    isRepeatedByMistake: true,
    isNamedIn: (text) => !text.includes('Single'),
  },
  'quick bet': {
    ...bet,
    title: 'a quick bet',
    readSum: (body) => (isQuickBet(body) ? sumOf(body) : undefined),
    place: (user, sum) => user.quickBet(sum),
    refusesCopies: false,
    // Users place a quick bet by holding an odd. They often do this several times on purpose.
    isRepeatedByMistake: false,
    firstReportSeconds: 20,
    // In the app's messages, "Single" means a bet on one outcome. These tests place quick bets on one outcome, and all
    // other bets on two outcomes.
    isNamedIn: (text) => text.includes('Single'),
  },
  'cash-out': {
    title: 'a cash-out',
    path: '/api/bets/sale',
    readSum: ({ cashoutAmount }) => cashoutAmount,
    place: (user) => user.cashOut(),
    weight: 3,
    messages: [
      [/^Bet cashed out/, 'made'],
      [/^We don't know yet whether your bet was cashed out/, 'unclear'],
      [
        /^(Something went wrong, please try again|Cash-out is unavailable|The bet was not cashed out)/,
        'not made',
      ],
    ],
    findLast: undefined,
    refusesCopies: true,
    isRepeatedByMistake: false,
    isOfferedAgain: true,
  },
  withdrawal: {
    title: 'a withdrawal',
    path: '/api/withdrawals',
    readSum: ({ amount }) => amount,
    place: (user, sum, card = CARD) => user.withdrawal(sum, card),
    placeRandomly: (user, sum, { isOneOutOf, between }) => {
      const card = isOneOutOf(2) ? CARD : `400012341234${Math.floor(between(1000, 9999))}`;
      return user.withdrawal(sum, card, isOneOutOf(4) ? ['9999', '1234'] : ['1234']);
    },
    weight: 4,
    messages: [
      [/^Withdrawn/, 'made'],
      [/^(The withdrawal was not made|Incorrect code|Request a new code)/, 'not made'],
      [
        /^(We can't see your withdrawal yet|An error occurred|Checking whether your last withdrawal)/,
        'unclear',
      ],
    ],
    findLast: ({ cashier }, accountId) => {
      const [last] = cashier.withdrawals(accountId);
      return last && (() => cashier.fail(last));
    },
    refusesCopies: true,
    isRepeatedByMistake: true,
    mayStayUnclear: true,
    isStoppedBySuccess: true,
    refusalReportSeconds: 13,
  },
};

export const kindEntries = Object.entries(kinds) as [Kind, KindOfOrder][];
