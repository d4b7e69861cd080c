import type { ErrorPayload } from '@/api/errors';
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
export const isBetUnderWay = ({ bet }: BasketState) => bet.step !== 'idle';

/** True until the result of the bet is known. The user can't change the type of the bet meanwhile. */
export const isBetPending = ({ bet }: BasketState) => bet.step === 'checking' || bet.step === 'sent';

export const betReducers = {
  makeBet: (state: BasketState) => {
    if (isBetUnderWay(state)) return;
    state.errors = [];
    state.clientErrors = [];
    state.isExpressDue = false;
    state.bet = { step: 'checking' };
  },
  /** The last run of the app ended during this bet. */
  resumeBet: (state: BasketState, { payload }: PayloadAction<SentBet>) => {
    state.bet = { step: 'sent', order: payload, isResponseLost: true, isResumed: true };
  },
  /** The bet leaves for the server as it is now. */
  submitBet: (state: BasketState, { payload }: PayloadAction<SentBet>) => {
    state.bet = { step: 'sent', order: payload, isResponseLost: false, isResumed: false };
  },
  /** The connection broke, or something between the app and the server answered. */
  loseBetAnswer: ({ bet }: BasketState) => {
    if (bet.step === 'sent') bet.isResponseLost = true;
  },
  setShowMakeBasketSuccessMessage: (state: BasketState, { payload }: PayloadAction<boolean>) => {
    const { bet } = state;
    if (payload && bet.step === 'sent') bet.step = 'placed';
    if (!payload && bet.step === 'placed') state.bet = { step: 'idle' };
  },
  /** The server has taken the bet's outcomes out of its basket. */
  makeBetSuccess: (state: BasketState) => {
    state.changes += 1;
  },
  makeBetError: (state: BasketState, { payload }: PayloadAction<ErrorPayload>) => {
    const orderId = state.bet.step === 'sent' ? state.bet.order.id : undefined;
    state.bet = { step: 'idle', failure: { error: payload, orderId } };
    finishAddition(state);
    state.changes += 1;
    const { schema, rejectedEventIds } = payload.details ?? {};
    if (schema === EAllBasketErrors.BET_COMPETITOR_CONSTRAINT_ERROR && Array.isArray(rejectedEventIds)) {
      state.competitorConstraints.rejectedEventIds = rejectedEventIds;
    }
  },
  /** Nobody knows what became of it. Without its stakes the next press can't place it again. */
  leaveBetToHistory: (state: BasketState) => {
    if (state.bet.step === 'sent') emptyStakes(state, state.bet.order.content);
    state.bet = { step: 'idle' };
    finishAddition(state);
    state.changes += 1;
  },
  /** It turned out to be placed after all, and the user hears that now. */
  putBetRight: (_state: BasketState, _action: PayloadAction<SentBet>) => {},
  removePlacedBet: (state: BasketState, { payload }: PayloadAction<SubmittedBet>) =>
    removeBet(state, payload),
  /** None was placed, or the user has been told elsewhere. */
  stopMakingBet: (state: BasketState) => {
    state.bet = { step: 'idle' };
    finishAddition(state);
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
