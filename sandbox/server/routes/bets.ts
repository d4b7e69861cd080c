/*
 * Takes an order for one or more bets, checks its form and hands it to the bookmaker. `readItem`
 * and `readOutcome` turn the unknown JSON into typed values and throw on the first part that
 * doesn't fit. What depends on the state of the world, such as money or suspended matches, is
 * decided by `placeBet`, whose refusal code goes back to the app.
 */
import type { BetOrder, BetOrderItem } from '../../world';
import { isObject, readBody } from '../body';
import { type Router, requireAccount, type Services } from '../context';
import { ApiError, invalidRequest } from '../errors';
import { type Habits, readOdd } from '../habits';
import { readChoice } from './choice';

/**
 * The lists are typed as unknown so that `includes` accepts unchecked input, while `satisfies`
 * still checks their members.
 */
const policies: readonly unknown[] = ['NEVER', 'PARTLY', 'ALWAYS'] satisfies BetOrder['saveAny'][];
const types: readonly unknown[] = ['ORDINAR', 'EXPRESS', 'SYSTEM'] satisfies BetOrderItem['type'][];

/**
 * Allows 0, because an item without a stake is valid.
 */
const isWhole = (value: unknown): value is number => Number.isSafeInteger(value) && Number(value) >= 0;

const MOST_COMBINATIONS = 100;

/**
 * Multiplies and divides in turn, which keeps each intermediate result whole. For 2 of 5 it goes
 * from 1 to 5 / 1 = 5, then to 5 × 4 / 2 = 10.
 */
const countCombinations = (of: number, size: number) =>
  Array.from({ length: size }).reduce<number>((count, _, index) => (count * (of - index)) / (index + 1), 1);

function readOutcome(value: unknown, habits: Habits): BetOrderItem['outcomes'][number] {
  // Anything but an object is read as an empty one, so it fails the next check with a normal
  // error.
  const { outcomeId, outcomeCompositeId, coefficient } = isObject(value) ? value : {};
  if (typeof coefficient !== 'number') throw invalidRequest('An outcome of a bet has a coefficient');
  const odd = readOdd(habits, coefficient);
  return typeof outcomeId === 'string'
    ? { odd, entryId: outcomeId }
    : { odd, choice: readChoice(outcomeCompositeId) };
}

function readItem(value: unknown, habits: Habits): BetOrderItem {
  const { outcomes, systemSize, bet, betType, bonusWallet } = isObject(value) ? value : {};
  if (!Array.isArray(outcomes) || outcomes.length === 0 || !types.includes(betType)) {
    throw invalidRequest('A bet has a type and outcomes');
  }
  if (!isWhole(bet) || !isWhole(systemSize)) {
    throw invalidRequest('Stake and system size are whole numbers');
  }
  const type = betType as BetOrderItem['type'];
  const count = outcomes.length;
  if (type === 'ORDINAR' && count > 1) throw invalidRequest('A single bet has one outcome');
  // Systems of 2 out of 14 have 91 combinations and pass, but 2 out of 15 have 105 and are
  // refused.
  const isSystem =
    systemSize > 1 && systemSize <= count && countCombinations(count, systemSize) <= MOST_COMBINATIONS;
  // System bets with fewer than three outcomes are refused later, with a more exact reason.
  if (type === 'SYSTEM' && count > 2 && !isSystem) throw invalidRequest('No such system is offered');
  return {
    type,
    systemSize,
    stake: bet,
    fromBonus: bonusWallet === true,
    outcomes: outcomes.map((outcome) => readOutcome(outcome, habits)),
  };
}

export function addBets(routes: Router, { world, habits, catchUp }: Services): void {
  routes.post('/bets', async (context) => {
    const { accountId, saveAny, items, appliedCouponId } = await readBody(context);
    const account = requireAccount(context, world, String(accountId));
    if (!Array.isArray(items) || items.length === 0 || !policies.includes(saveAny)) {
      throw invalidRequest('There are bets to place, and a word on changed odds');
    }
    if (appliedCouponId) throw new ApiError(400, 'COUPON_NOT_AVAILABLE', 'Coupon not available');
    // Update the odds first, because the simulation only does so once a second. The bet must get the odds of this
    // moment.
    catchUp();
    // All items are read before any bet is placed, so a malformed one stops the whole order.
    const order = {
      items: items.map((item) => readItem(item, habits)),
      saveAny: saveAny as BetOrder['saveAny'],
    };
    const refusal = world.bookmaker.placeBet(account.id, order);
    if (refusal) throw new ApiError(400, refusal, 'The bet was refused');
    return context.body(null, 204);
  });
}
