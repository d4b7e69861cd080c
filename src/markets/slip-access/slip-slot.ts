import type { NewBetOutcome } from '@/api/models/bets';
import type { EventProbability } from '@/api/models/odds';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store';
import { BetSaveAny } from '@/core/wire';

interface QuickBetSettings {
  isQuickBetEnable: boolean;
  /**
   * The stake of bets that the user places by a long press on odds, for example in euros, not in cents. If absent, the
   * smallest allowed stake is used.
   */
  quickBetAmount?: number;
}

interface SlipAccess {
  /** Returns the outcome in the bet slip with this key from `getBasketOutcomeKey`, if there is one. */
  selectBasketOutcomeByKey: (state: RootState, key: string) => unknown;
  /** True while the outcome is being added to the slip or removed from it. */
  makeSelectIsOutcomeLoading: (state: RootState, key: string) => boolean;
  /** The user's setting for odds that change while a bet is being placed: whether the bet is placed nevertheless. */
  selectCoefficientStatusOnChanged: (state: RootState) => BetSaveAny;
  /** Adds the outcome to the slip, or removes it. */
  toggleOutcome: (outcome: { eventProbability: EventProbability; eventId: number }) => void;
  /** Settings for bets placed by a long press. Read them in an `observer`, so that the component follows changes. */
  getQuickBetSettings: () => QuickBetSettings;
  /**
   * Places a single bet, and shows a message that tells whether the server has accepted it. The message contains
   * `name`, the outcome's name. The stake is in the user's currency, for example in euros, not in cents.
   */
  makeQuickBet: (outcome: NewBetOutcome, stake: number, saveAny: BetSaveAny, name?: string) => void;
}

/** Gives the buttons with odds access to the bet slip. They can't import it, because the slip imports this folder. */
export const slipSlot = createSlot<SlipAccess>('odd buttons: bet slip', {
  selectBasketOutcomeByKey: () => undefined,
  makeSelectIsOutcomeLoading: () => false,
  selectCoefficientStatusOnChanged: () => BetSaveAny.Always,
  toggleOutcome: () => {},
  getQuickBetSettings: () => ({ isQuickBetEnable: false }),
  makeQuickBet: () => {},
});
