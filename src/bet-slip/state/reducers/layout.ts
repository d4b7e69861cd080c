import type { PayloadAction } from '@/core/store';
import type { BetSaveAny } from '@/core/wire';
import { type EBasketHeaderTypes, EBetTypes, type EMobileModalType } from '../../vocabulary/bet-types';
import type { BasketState } from '../state';
import { isBetPending } from './bet';

type BetTypeChange = PayloadAction<{ betTypeTab: EBetTypes }>;

/** The type of a bet that is on its way can't be changed. Tells whether it was. */
const chooseType = (state: BasketState, type: EBetTypes) => {
  if (isBetPending(state)) return false;
  state.layout.betTypeTab = type;
  state.isExpressDue = false;
  return true;
};

export const layoutReducers = {
  handleTabChange: (
    { layout }: BasketState,
    { payload }: PayloadAction<{ headerTab: EBasketHeaderTypes }>,
  ) => {
    layout.headerTab = payload.headerTab;
  },
  toggleMobileModal: (
    { layout }: BasketState,
    { payload }: PayloadAction<{ modalType: EMobileModalType }>,
  ) => {
    layout.mobileModalType = payload.modalType;
  },
  setCoefficientStatusOnChanged: (
    { layout }: BasketState,
    { payload }: PayloadAction<{ status: BetSaveAny }>,
  ) => {
    layout.coefficientStatusOnChanged = payload.status;
  },

  handleBetTypeTabChange: (state: BasketState, { payload }: BetTypeChange) => {
    chooseType(state, payload.betTypeTab);
  },
  /** The same as above, and what was wrong with the former type is forgotten. */
  handleBetTypeTabChangeMobile: (state: BasketState, { payload }: BetTypeChange) => {
    if (!chooseType(state, payload.betTypeTab)) return;
    state.errors = [];
    state.clientErrors = [];
  },
  /** The single bets keep their stakes. */
  returnToOrdinar: (state: BasketState) => {
    chooseType(state, EBetTypes.Ordinar);
  },
  /** Has the workflow count the outcomes for the current type. */
  triggerBasketOutcomesLength: () => {},

  setBonusWallet: ({ layout }: BasketState, { payload }: PayloadAction<boolean>) => {
    layout.bonusWallet = payload;
  },
  activateBonusWallet: ({ layout }: BasketState) => {
    layout.bonusWallet = true;
  },
  resetBonusWallet: ({ layout }: BasketState) => {
    layout.bonusWallet = false;
  },

  highlightDependentOutcomes: (
    { layout, basket }: BasketState,
    { payload }: PayloadAction<{ eventId: number }>,
  ) => {
    layout.highlightedDependentOutcomesList = basket.entry.dependentEventGroups
      .filter((group) => group.includes(payload.eventId))
      .flat();
  },
  doNotHighlightDependentOutcomes: ({ layout }: BasketState) => {
    layout.highlightedDependentOutcomesList = [];
  },
};
