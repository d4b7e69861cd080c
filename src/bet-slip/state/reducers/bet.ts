import { type ErrorPayload, endRequest, startRequest } from '@/api/errors';
import type { PayloadAction } from '@/core/store';
import type { SentBet, SubmittedBet } from '../../orders/submitted-bet';
import { hasToast } from '../../vocabulary/error-toasts';
import { EAllBasketErrors } from '../../vocabulary/errors';
import { emptyStakes, finishAddition, removeBet, retainRejectedEvents } from '../outcomes-change';
import type { BasketState } from '../state';

type Codes = PayloadAction<{ errors: readonly string[] }>;

/** What the checks find, and find again as long as it holds. */
const CHECKED_ERRORS: readonly string[] = [
  EAllBasketErrors.INVALID_AMOUNT,
  EAllBasketErrors.MIN_AMOUNT_MUST_EXCEED,
  EAllBasketErrors.BETS_PAY_MAX_EXCEEDED,
  EAllBasketErrors.BETS_INSUFFICIENT_BALANCE,
  EAllBasketErrors.BETS_INSUFFICIENT_BONUS,
  EAllBasketErrors.BET_COMPETITOR_CONSTRAINT_ERROR,
];

const isNotIn = (codes: readonly string[]) => (code: string) => !codes.includes(code);

/** From the press to the end of the success message no other bet begins. */
export const isBetUnderWay = ({ makeBetRequest, layout }: BasketState) =>
  makeBetRequest.loading || layout.isShowMakeBasketSuccessMessage;

export const betReducers = {
  makeBet: (state: BasketState) => {
    if (isBetUnderWay(state)) return;
    state.errors = [];
    state.clientErrors = [];
    state.submittedBet = null;
    state.resumedBetAt = undefined;
    state.isExpressDue = false;
    startRequest(state.makeBetRequest);
  },
  /** The last run of the app ended during this bet. */
  resumeBet: (state: BasketState, { payload }: PayloadAction<SentBet>) => {
    state.submittedBet = payload.content;
    state.resumedBetAt = payload.sentAt;
    state.sentBetId = payload.id;
    state.isBetUnanswered = true;
    startRequest(state.makeBetRequest);
  },
  /** The bet leaves for the server as it is now. */
  submitBet: (state: BasketState, { payload }: PayloadAction<SentBet>) => {
    state.submittedBet = payload.content;
    state.sentBetId = payload.id;
  },
  /** The connection broke, or something between the app and the server answered. */
  loseBetAnswer: (state: BasketState) => {
    state.isBetUnanswered = true;
  },
  makeBetSuccess: (state: BasketState) => {
    endRequest(state.makeBetRequest);
    state.isBetUnanswered = false;
    state.changes += 1;
  },
  makeBetError: (state: BasketState, { payload }: PayloadAction<ErrorPayload>) => {
    endRequest(state.makeBetRequest, payload);
    finishAddition(state);
    state.isBetUnanswered = false;
    state.changes += 1;
    const { schema, rejectedEventIds } = payload.details ?? {};
    if (schema === EAllBasketErrors.BET_COMPETITOR_CONSTRAINT_ERROR && Array.isArray(rejectedEventIds)) {
      state.competitorConstraints.rejectedEventIds = rejectedEventIds;
    }
  },
  /** Nobody knows what became of it. Without its stakes the next press can't place it again. */
  leaveBetToHistory: (state: BasketState) => {
    endRequest(state.makeBetRequest);
    finishAddition(state);
    state.isBetUnanswered = false;
    state.changes += 1;
    if (state.submittedBet) emptyStakes(state, state.submittedBet);
  },
  /** It turned out to be placed after all, and the user hears that now. */
  putBetRight: (_state: BasketState, _action: PayloadAction<SentBet>) => {},
  removePlacedBet: (state: BasketState, { payload }: PayloadAction<SubmittedBet>) =>
    removeBet(state, payload),
  /** None was placed, or the user has been told elsewhere. */
  stopMakingBet: (state: BasketState) => {
    state.makeBetRequest.loading = false;
    finishAddition(state);
    state.isBetUnanswered = false;
  },

  /** What the checks find wrong now. The user is told only what is new, not the same at every key. */
  setFoundErrors: (state: BasketState, { payload: { errors } }: Codes) => {
    const untold = errors.filter((code) => hasToast(code) && !state.clientErrors.includes(code));
    const isOver = (code: string) => CHECKED_ERRORS.includes(code) && !errors.includes(code);
    state.errors = [...state.errors.filter((code) => !isOver(code)), ...untold];
    state.clientErrors = [...new Set([...state.errors, ...errors])];
  },

  setBasketErrors: (state: BasketState, { payload }: Codes) => {
    state.errors = [...new Set([...state.errors, ...payload.errors])];
  },
  setBasketClientErrors: (state: BasketState, { payload }: Codes) => {
    state.clientErrors = [...new Set([...state.errors, ...payload.errors])];
  },
  resetBasketErrors: (state: BasketState) => {
    state.errors = [];
  },
  resetBasketClientErrors: (state: BasketState) => {
    state.clientErrors = [];
  },
  removeBasketErrors: (state: BasketState, { payload }: Codes) => {
    state.errors = state.errors.filter(isNotIn(payload.errors));
  },
  removeBasketClientErrors: (state: BasketState, { payload }: Codes) => {
    state.clientErrors = state.clientErrors.filter(isNotIn(payload.errors));
  },
  /** Forgets the refused events that have left the slip. */
  filterRejectedIds: retainRejectedEvents,
};
