import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { Basket, OutcomeIdentifier } from '@/api/models/basket';
import type { EventProbability } from '@/api/models/odds';
import type { PayloadAction } from '@/core/store';
import { LEAST_OUTCOMES } from '../../vocabulary/bet-types';
import {
  emptySlip,
  finishAddition,
  removeOutcomes,
  takeOverAddition,
  takeOverBasket,
} from '../outcomes-change';
import type { BasketState } from '../state';
import { isBetUnderWay } from './bet';

type Failure = PayloadAction<ErrorPayload>;
type ResponseAction<Body> = PayloadAction<Body, string, { requestedAt: number }>;

interface Addition {
  outcomeIdentifier: OutcomeIdentifier;
  accountId: string | undefined;
  outcomeKey: string;
}

/**
 * Prepares an action that stores the bet slip from a server response. `requestedAt` is the time at which the app sent
 * the request.
 */
const createResponseReducer = <Payload>(payload: Payload, requestedAt = Date.now()) => ({
  payload,
  meta: { requestedAt },
});

export const basketReducers = {
  /**
   * Dispatch this when the user presses an odd. The app then adds the outcome to the bet slip, or removes the outcome
   * if the bet slip contains it.
   */
  addOutcomeToBasket: (
    _: BasketState,
    _action: PayloadAction<{ eventProbability?: EventProbability; eventId: number }>,
  ) => {},
  updateBasketOutcomes: (state: BasketState, _: PayloadAction<Addition>) =>
    startRequest(state.addToBasketRequest),
  updateBasketOutcomesSuccess: {
    prepare: createResponseReducer<{ basket: Basket }>,
    reducer: (state: BasketState, { payload }: ResponseAction<{ basket: Basket }>) => {
      takeOverAddition(state, payload.basket);
      const isAlone = payload.basket.outcomes.length < LEAST_OUTCOMES.Express;
      if (!isBetUnderWay(state) && !(isAlone && state.isContentUncertain)) finishAddition(state);
      endRequest(state.addToBasketRequest);
      state.changes += 1;
    },
  },
  /**
   * Remembers that the server's bet slip may differ from the one in the app, for example because a response was lost.
   */
  markBasketDoubtful: (state: BasketState) => {
    state.isContentUncertain = true;
  },
  updateBasketOutcomesError: (state: BasketState, { payload }: Failure) =>
    endRequest(state.addToBasketRequest, payload),

  addLoadingOutcomeKey: ({ loadingOutcomeKeys }: BasketState, { payload }: PayloadAction<string>) => {
    loadingOutcomeKeys[payload] = true;
  },
  clearLoadingOutcomeKey: ({ loadingOutcomeKeys }: BasketState, { payload }: PayloadAction<string>) => {
    delete loadingOutcomeKeys[payload];
  },

  deleteBasketOutcome: (state: BasketState, _: PayloadAction<{ outcomeId: string; outcomeKey?: string }>) =>
    startRequest(state.deleteBasketOutcomeRequest),
  deleteBasketOutcomeSuccess: (state: BasketState, { payload }: PayloadAction<{ outcomeId: string }>) => {
    removeOutcomes(state, [payload.outcomeId]);
    state.basket.appliedCouponIds = [];
    endRequest(state.deleteBasketOutcomeRequest);
    state.changes += 1;
  },
  deleteBasketOutcomeError: (state: BasketState, { payload }: Failure) => {
    endRequest(state.deleteBasketOutcomeRequest, payload);
    state.changes += 1;
  },

  deleteBasket: (state: BasketState) => startRequest(state.deleteBasketRequest),
  deleteBasketSuccess: emptySlip,
  /**
   * Called when the request to clear the bet slip has failed. Marks running requests for the slip's content as
   * outdated, because the server may have removed the outcomes nevertheless.
   */
  deleteBasketError: (state: BasketState, { payload }: Failure) => {
    endRequest(state.deleteBasketRequest, payload);
    state.changes += 1;
  },

  getBasket: ({ getBasketsRequest }: BasketState) => {
    getBasketsRequest.loading = true;
  },
  getBasketSuccess: {
    prepare: createResponseReducer<Basket>,
    reducer: (state: BasketState, { payload }: ResponseAction<Basket>) => {
      takeOverBasket(state, payload);
      if (state.isContentUncertain && !isBetUnderWay(state)) finishAddition(state);
      state.isContentUncertain = false;
      endRequest(state.getBasketsRequest);
      state.getBasketsRequest.loaded = true;
    },
  },
  getBasketError: (state: BasketState, { payload }: Failure) => endRequest(state.getBasketsRequest, payload),
  outdateOdds: (state: BasketState) => {
    state.areOddsOutdated = true;
  },
};
