import type { Sandbox } from '../../sandbox';
import type { Dice } from './dice';
import type { Kind } from './log';
import type { ReportedResult } from './order';

export const CARD = '4000123412341234';

/** How the user places bets and other orders through the app's screens. */
export interface User {
  bet(sum: number): Promise<unknown>;
  quickBet(sum: number): Promise<unknown>;
  cashOut(): Promise<unknown>;
  withdrawal(sum: number, card: string, codes?: string[]): Promise<unknown>;
}

/** The fields of a request that contain the sum of a bet or other order, in hundredths. */
interface OrderBody {
  items?: { bet: number }[];
  betCreationMethod?: string;
  cashoutAmount?: number;
  amount?: number;
}

interface KindOfOrder {
  /** The name in test titles, such as "a bet". */
  title: string;
  /** The path to which the app sends such bets or other orders, and from which it reads the list of them. */
  path: string;
  /** Returns the sum, or undefined if the request has the same path but is of another kind, such as a quick bet. */
  readSum(body: OrderBody): number | undefined;
  /** Places the bet or other order. `card` is only for withdrawals. */
  place(user: User, sum: number, card?: string): Promise<unknown>;
  /** Places a random variant of the bet or other order. By default, this is the same as `place`. */
  placeRandomly?(user: User, sum: number, dice: Dice): Promise<unknown>;
  /** How often tests with random actions place such a bet or other order, compared with the other kinds. */
  weight: number;
  /** What the app's messages say about such a bet or other order. The first pattern that fits a message counts. */
  messages: [RegExp, ReportedResult][];
  /**
   * Finds the last bet or other order on the server. Returns the function that cancels it and gives the money back.
   * Undefined if the server never cancels such orders.
   */
  findLast: ((world: Sandbox['world'], accountId: string) => (() => void) | undefined) | undefined;
  /**
   * Whether the sandbox refuses a second request with the same bet or other order. Otherwise, the test refuses it, as
   * real servers do.
   */
  refusesCopies: boolean;
  /** Whether users might order again by mistake if the app doesn't report the result. */
  isRepeatedByMistake: boolean;
  /**
   * Whether the app offers the same bet or other order again if it wasn't made, so that the user needs no message about
   * that.
   */
  isOfferedAgain?: true;
  /** Whether the last message about a bet or other order that wasn't made may say that its result is unclear. */
  mayStayUnclear?: true;
  /** Whether the message that any such bet or other order was made also stops one that isn't sent yet. */
  isStoppedBySuccess?: true;
  /** The user needs a first message in this time, because no screen shows the progress of the bet or other order. */
  firstReportSeconds?: number;
  /** The user needs the final result in this time after a status 500, unless the bet or other order was made. */
  finalReportSeconds?: number;
  /** Whether a message may be about such a bet or other order, if several kinds have the same messages. */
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
  // After status 500, the server may still place the bet for a minute. The app then requests the list of bets twice,
  // which may be slow.
  finalReportSeconds: 80,
} satisfies Partial<KindOfOrder>;

/** Everything that the tests need to know about bets, cash-outs and withdrawals. */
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
    // Users place equal quick bets on purpose.
    isRepeatedByMistake: false,
    firstReportSeconds: 20,
    // Assume that a message about a single bet is about a quick bet, because most single bets in these tests are quick
    // bets.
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
  },
};

export const kindEntries = Object.entries(kinds) as [Kind, KindOfOrder][];
