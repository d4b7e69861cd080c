import { makeAutoObservable, observableStruct } from 'mobx';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { createToken } from '@/core/ioc';
import { watchKeyboard } from '@/platform/keyboard';

interface Insets {
  top: number;
  bottom: number;
}

/** How much of the screen the system and its keyboard take, in points. */
export class LayoutService {
  insets: Insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
  /** From the lower edge of the screen; 0 while there is no keyboard on it. */
  keyboardHeight = 0;
  /** How much of the page's upper end is out of sight: a browser moves it up to show the field above the keyboard. */
  hiddenAbove = 0;

  #isWatching = false;

  constructor() {
    makeAutoObservable(this, { insets: observableStruct }, { autoBind: true });
  }

  get keyboardIsVisible() {
    return this.keyboardHeight > 0;
  }

  get bottomInsetWithKeyboard() {
    return this.keyboardHeight || this.insets.bottom;
  }

  async init() {
    if (this.#isWatching) return;
    this.#isWatching = true;
    watchKeyboard(this.setKeyboardHeight, () => this.insets.bottom);
  }

  setInsets({ top, bottom }: Insets) {
    this.insets = { top, bottom };
  }

  setKeyboardHeight(height: number, hiddenAbove = 0) {
    this.keyboardHeight = height;
    this.hiddenAbove = hiddenAbove;
  }
}

export const ILayoutServiceTid = createToken<LayoutService>('ILayoutService');
