import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';

interface ActiveOutcome {
  outcomeId: string;
}

/** Remembers which stake field the user is editing. */
export class BasketStore {
  /** The outcome whose stake field had the focus last. */
  activeOutcome?: ActiveOutcome = undefined;
  isStakeFocused = false;
  /** Id of the outcome whose stake was copied from the last bet. Undefined once the user changes the stake. */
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
