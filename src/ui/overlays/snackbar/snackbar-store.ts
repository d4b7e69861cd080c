import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import type { IconName } from '@/ui/icon';

export interface ISnackbar {
  label: string;
  iconName?: IconName;
  /** True if the message must be visible for its full time, even if a panel opens. */
  isLasting?: boolean;
}

/** Stores the short messages near the bottom of the screen. */
export class SnackbarStore {
  _holder: readonly ISnackbar[] = [];
  /**
   * Counts removed messages, so that each message gets a new React key even if it is the same object as the last one.
   */
  removed = 0;

  constructor() {
    makeAutoObservable(this, { _holder: observableRef }, { autoBind: true });
  }

  /** The visible message, followed by the messages that will be shown after it. */
  get holder() {
    return this._holder;
  }

  add(snackbar: ISnackbar) {
    this._holder = [...this._holder, snackbar];
  }

  remove() {
    this._holder = this._holder.slice(1);
    this.removed += 1;
  }
}

export const ISnackbarStoreTid = createToken<SnackbarStore>('ISnackbarTid');
