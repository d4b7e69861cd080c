import { makeAutoObservable, observableStruct } from 'mobx';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { createToken } from '@/core/ioc';
import { watchKeyboard } from '@/platform/keyboard';

interface Insets {
  top: number;
  bottom: number;
}

/** Knows how much of the screen the system's bars and the keyboard cover, in points. */
export class LayoutService {
  insets: Insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
  /** How far the keyboard reaches up from the lower edge of the screen. 0 while the keyboard is hidden. */
  keyboardHeight = 0;
  /** The height of the page's hidden upper part. Browsers move the page up to show a field above the keyboard. */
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
