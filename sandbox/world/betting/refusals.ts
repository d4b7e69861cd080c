import type { Account, BetOrder, BetRefusal, BetTerms, User } from '../types';
import { dependentGroups } from './dependence';
import { isStopped, largestStake, type Offer, termsOf } from './offer';

/** One outcome of a bet that a user wants to place. */
export interface RequestedLeg {
  seenOdd: number;
  /**
   * The outcome with its current odd. Undefined if the server can't find the outcome, for example because the match no
   * longer offers it.
   */
  offer: Offer | undefined;
  isOver: boolean;
}

export interface RequestedBet extends BetTerms {
  legs: RequestedLeg[];
}

export interface Request {
  user: User;
  account: Account;
  now: number;
  saveAny: BetOrder['saveAny'];
  bets: readonly RequestedBet[];
  /** True if the bet contains an outcome that isn't in the user's bet slip, or the same outcome twice. */
  differsFromBasket: boolean;
}

const isCombined = ({ type }: RequestedBet) => type !== 'ORDINAR';

const isDependent = ({ legs }: RequestedBet) => {
  const fixtures = legs.flatMap(({ offer }) => offer?.match.fixture ?? []);
  return new Set(fixtures).size < fixtures.length || dependentGroups(fixtures).length > 0;
};

const isChanged = ({ offer, seenOdd }: RequestedLeg, saveAny: BetOrder['saveAny']) => {
  const odd = offer?.probability.odd ?? 0;
  return saveAny === 'NEVER' ? odd !== seenOdd : saveAny === 'PARTLY' && odd < seenOdd;
};

export const stakesOf = (bets: readonly BetTerms[], fromBonus: boolean) =>
  bets.reduce((sum, bet) => sum + (bet.fromBonus === fromBonus ? bet.stake : 0), 0);

const legsOf = ({ bets }: Request) => bets.flatMap(({ legs }) => legs);

/** Reasons to refuse a bet. The server sends the first that applies. */
const refusals: readonly [BetRefusal, applies: (request: Request) => boolean][] = [
  ['CLIENT_BETS_BLOCK', ({ user }) => user.banned === true],
  ['BETS_OUTCOMES_INEQUALITY', ({ differsFromBasket }) => differsFromBasket],
  [
    'BETS_SYSTEM_EXPRESS_LOWERING_BOUND',
    ({ bets }) => bets.filter(isCombined).some(({ type, legs }) => legs.length < (type === 'SYSTEM' ? 3 : 2)),
  ],
  ['BETS_HAVE_DEPENDENT_EVENTS', ({ bets }) => bets.filter(isCombined).some(isDependent)],
  ['BET_EVENT_UNDEFINED', (request) => legsOf(request).some(({ isOver }) => isOver)],
  ['BET_SUSPENDED', (request) => legsOf(request).some(({ offer }) => isStopped(offer))],
  ['BET_CHANGED_COEFFICIENT', (request) => legsOf(request).some((leg) => isChanged(leg, request.saveAny))],
  [
    'BETS_AMOUNT_LESS_THAN_ALLOWED',
    ({ bets, account }) => bets.some(({ stake }) => stake < termsOf(account.currencyId).min_bet),
  ],
  [
    'BETS_PAY_MAX_EXCEEDED',
    ({ bets, account, now }) =>
      bets.some(({ stake, legs }) =>
        legs.some(({ offer }) => offer && stake > largestStake(offer, account.currencyId, now)),
      ),
  ],
  ['BETS_INSUFFICIENT_BALANCE', ({ bets, account }) => stakesOf(bets, false) > account.balance],
  ['BETS_INSUFFICIENT_BONUS_BALANCE', ({ bets, account }) => stakesOf(bets, true) > account.bonus],
];

export const refusalOf = (request: Request): BetRefusal | undefined =>
  refusals.find(([, applies]) => applies(request))?.[0];
