import { makeAutoObservable, observableRef } from 'mobx';
import { createToken } from '@/core/ioc';
import type { IconName } from '@/ui/icon';

export interface ISnackbar {
  label: string;
  iconName?: IconName;
}

/** Short confirmations near the bottom of the screen. */
export class SnackbarStore {
  _holder: readonly ISnackbar[] = [];
  /** Tells each message from the one before it, even if they are the same object. */
  removed = 0;

  constructor() {
    makeAutoObservable(this, { _holder: observableRef }, { autoBind: true });
  }

  /** The shown one first, then those that wait. */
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
