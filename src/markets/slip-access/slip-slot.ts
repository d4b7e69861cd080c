import type { NewBetOutcome } from '@/api/models/bets';
import type { EventProbability } from '@/api/models/odds';
import { createSlot } from '@/core/slots';
import type { RootState } from '@/core/store';
import { BetSaveAny } from '@/core/wire';

interface QuickBetSettings {
  isQuickBetEnable: boolean;
  /** In units of the currency; unset, the smallest stake is placed. */
  quickBetAmount?: number;
}

interface SlipAccess {
  /** The slip's outcome under its `getBasketOutcomeKey`, if it holds one. */
  selectBasketOutcomeByKey: (state: RootState, key: string) => unknown;
  /** The outcome under this key is just being put into the slip or taken out. */
  makeSelectIsOutcomeLoading: (state: RootState, key: string) => boolean;
  /** What happens to a bet whose odds change while it is placed. */
  selectCoefficientStatusOnChanged: (state: RootState) => BetSaveAny;
  /** Puts the outcome into the slip, or takes it out. */
  toggleOutcome: (outcome: { eventProbability: EventProbability; eventId: number }) => void;
  /** A single bet placed by holding an odd, without the slip. Its reader is an `observer`. */
  getQuickBetSettings: () => QuickBetSettings;
  /**
   * Places a single bet at once, and tells the user what became of it, by the outcome's `name`. The stake is in units of the
   * currency.
   */
  makeQuickBet: (outcome: NewBetOutcome, stake: number, saveAny: BetSaveAny, name?: string) => void;
}

/** What odd buttons do with the bet slip, which lies above. Until it is there, the slip stays empty. */
export const slipSlot = createSlot<SlipAccess>('odd buttons: bet slip', {
  selectBasketOutcomeByKey: () => undefined,
  makeSelectIsOutcomeLoading: () => false,
  selectCoefficientStatusOnChanged: () => BetSaveAny.Always,
  toggleOutcome: () => {},
  getQuickBetSettings: () => ({ isQuickBetEnable: false }),
  makeQuickBet: () => {},
});
