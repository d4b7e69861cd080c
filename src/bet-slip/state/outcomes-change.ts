import type { Basket } from '@/api/models/basket';
import { isEqual } from '@/core/utils/is-equal';
import type { SubmittedBet } from '../orders/submitted-bet';
import { computeBasketOutcomesMap, retainBasketOutcomeByIds } from '../outcomes/outcome-map';
import { getSystemSizes } from '../rules/combinations';
import { EBetTypes, LEAST_OUTCOMES } from '../vocabulary/bet-types';
import { type BasketState, INITIAL_SYSTEM_SIZE, initialState } from './state';

/** An equal value doesn't replace the stored one, or everything that shows it would be drawn anew. */
const keepEqual = <Value>(stored: Value, given: Value): Value => (isEqual(stored, given) ? stored : given);

const getIds = ({ basket }: BasketState) => basket.entry.outcomesMap.sortedIds;

/**
 * Other outcomes may be too few for the type of the bet, and make other systems. What was typed for those that have left
 * mustn't stand beside the next ones.
 */
const changeOutcomes = (state: BasketState, change: () => void) => {
  const before = [...getIds(state)];
  change();
  const ids = getIds(state);
  const count = ids.length;
  const { layout, ordinar, express, system } = state;
  if (count !== before.length) system.size = getSystemSizes(count)[0] ?? INITIAL_SYSTEM_SIZE;
  if (count < LEAST_OUTCOMES[layout.betTypeTab]) {
    layout.betTypeTab = count >= LEAST_OUTCOMES.Express ? EBetTypes.Express : EBetTypes.Ordinar;
    // Nobody has seen them beside the stake of the accumulator or system.
    if (layout.betTypeTab === EBetTypes.Ordinar) ordinar.outcomesAmounts = {};
  }
  // A hidden tab doesn't see the slip empty between two others.
  if (!before.some((id) => ids.includes(id))) {
    express.amount = '';
    system.amount = '';
  }
};

/** Who adds to others wants an accumulator. */
export const finishAddition = (state: BasketState) => {
  const { layout, isExpressDue } = state;
  if (isExpressDue && getIds(state).length >= LEAST_OUTCOMES.Express) layout.betTypeTab = EBetTypes.Express;
  state.isExpressDue = false;
};

/** The answer to an addition. Those to several may come in another order than the server has carried them out in. */
export const takeOverAddition = (state: BasketState, given: Basket) => {
  const before = [...getIds(state)];
  takeOverBasket(state, given);
  const ids = getIds(state);
  // Until a read has told: the next answer may fit an old one.
  state.isContentDoubtful ||= ids.length !== before.length + 1 || !before.every((id) => ids.includes(id));
  state.isExpressDue = true;
};

export const retainRejectedEvents = ({ competitorConstraints, basket }: BasketState) => {
  const eventIds = Object.values(basket.entry.outcomesMap.entries).map(({ event }) => event.id);
  competitorConstraints.rejectedEventIds = competitorConstraints.rejectedEventIds.filter((id) =>
    eventIds.includes(id),
  );
};

export const takeOverBasket = (state: BasketState, given: Basket) =>
  changeOutcomes(state, () => {
    const { basket } = state;
    const { entry } = basket;
    computeBasketOutcomesMap({ outcomesList: given.outcomes, outcomesMap: entry.outcomesMap.entries });
    const sortedIds = given.outcomes.map(({ id }) => id);
    entry.outcomesMap.sortedIds = keepEqual(entry.outcomesMap.sortedIds, sortedIds);
    entry.dependentEventGroups = keepEqual(entry.dependentEventGroups, given.dependentEventGroups ?? []);
    basket.constraints = keepEqual(basket.constraints, given.constraints ?? {});
    basket.appliedCouponIds = keepEqual(basket.appliedCouponIds, given.appliedCouponIds ?? []);
    state.areOddsOutdated = false;
    // One may have left on another device.
    retainRejectedEvents(state);
  });

/** Takes outcomes out, with their stakes. */
export const removeOutcomes = (state: BasketState, ids: readonly string[]) =>
  changeOutcomes(state, () => {
    const { entry } = state.basket;
    const { outcomesMap } = entry;
    outcomesMap.sortedIds = outcomesMap.sortedIds.filter((id) => !ids.includes(id));
    retainBasketOutcomeByIds({ outcomesIds: outcomesMap.sortedIds, outcomesMap: outcomesMap.entries });
    for (const id of ids) delete state.ordinar.outcomesAmounts[id];
    // What is left alone of a group depends on nothing any more.
    const held = Object.values(outcomesMap.entries).map(({ event }) => event.id);
    entry.dependentEventGroups = entry.dependentEventGroups.filter(
      (group) => held.filter((id) => group.includes(id)).length > 1,
    );
  });

/**
 * An empty slip. The policy is the user's, answers that are under way must still be known as late, and what has been chosen
 * since is still on its way.
 */
export const emptySlip = (state: BasketState): BasketState => ({
  ...initialState,
  layout: { ...initialState.layout, coefficientStatusOnChanged: state.layout.coefficientStatusOnChanged },
  loadingOutcomeKeys: state.loadingOutcomeKeys,
  changes: state.changes + 1,
  getBasketsRequest: { ...initialState.getBasketsRequest, loaded: state.getBasketsRequest.loaded },
});

/** What the user typed since the bet was sent stays. */
export const emptyStakes = ({ ordinar, express, system }: BasketState, bet: SubmittedBet) => {
  for (const id of bet.outcomeIds) delete ordinar.outcomesAmounts[id];
  const combined = { Ordinar: undefined, Express: express, System: system }[bet.betType];
  if (combined?.amount === bet.amount) combined.amount = '';
};

/** Takes a placed bet out. What the user added or typed since it was sent stays. */
export const removeBet = (state: BasketState, bet: SubmittedBet) => {
  emptyStakes(state, bet);
  removeOutcomes(state, bet.outcomeIds);
  state.changes += 1;
};

export const removeSubmittedBet = (state: BasketState) => {
  const { bet, basket, layout } = state;
  if (bet.step !== 'placed') return;
  removeBet(state, bet.order.content);
  // Typed for an accumulator that became this single bet: the next one would begin with it.
  if (layout.betTypeTab === EBetTypes.Ordinar) state.express.amount = '';
  finishAddition(state);
  basket.entry.dependentEventGroups = [];
  basket.currentAppliedCoupon = null;
  layout.bonusWallet = false;
};
