import { makeAutoObservable } from 'mobx';
import { createToken } from '@/core/ioc';

interface ActiveOutcome {
  outcomeId: string;
}

/** Which outcome's stake the user is busy with: a single stake that isn't typed goes to it. */
export class BasketStore {
  activeOutcome?: ActiveOutcome = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setActiveOutcome(outcome: ActiveOutcome) {
    this.activeOutcome = outcome;
  }
}

export const IBasketStoreTid = createToken<BasketStore>('IBasketStore');
