import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';

interface ActiveOutcome {
  outcomeId: string;
}

/** Which stake the user is busy with. */
export class BasketStore {
  /** The outcome whose field had the caret last. Nothing but a focus moves it. */
  activeOutcome?: ActiveOutcome = undefined;
  /** A stake is being typed, with a soft keyboard or without one. */
  isStakeFocused = false;
  /** The outcome with the stake of the last bet, for as long as the user leaves it at that. */
  rememberedStakeOf?: string = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setActiveOutcome(outcome: ActiveOutcome) {
    this.activeOutcome = outcome;
  }

  setRememberedStakeOf(outcomeId: string | undefined) {
    this.rememberedStakeOf = outcomeId;
  }

  setStakeFocused(isFocused: boolean) {
    this.isStakeFocused = isFocused;
  }
}

export const IBasketStoreTid = createToken<BasketStore>('IBasketStore');
