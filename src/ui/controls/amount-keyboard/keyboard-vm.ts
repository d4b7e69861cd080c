import { makeAutoObservable } from 'mobx';
import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';
import { createToken } from '@/core/ioc';

/** Once the text is longer than this, further keys are ignored. So users can type at most nine characters. */
export const MAX_SYMBOLS_INPUT_AMOUNT = 8;

const VALIDATION_DELAY_MS = 1000;

/** Matches every text that users can type with the amount keyboard, including an empty text and an unfinished "12." */
export const AMOUNT_PATTERN = /^(?:(?:0|[1-9]\d*)(?:\.\d{0,2})?)?$/;

/**
 * Normalizes what the user typed or pasted into an amount field: removes spaces and turns a decimal comma into a point.
 * Returns undefined if it isn't an amount. Keeps ambiguous amounts such as "1,000", so that the form can show an error.
 * `before` is the amount before the change. If the user has deleted the first digit of "5000", returns "000", because the
 * user may type another digit before the zeros.
 */
export const readTypedAmount = (typed: string, before: string) => {
  const text = toPlainAmount(typed);
  const isNumber = /^[\d.]*$/.test(text);
  const isUnfinished = text.length < before.length || isAmbiguousAmount(text);
  return AMOUNT_PATTERN.test(text) || (isNumber && isUnfinished) ? text : undefined;
};

/** The selected part of the amount's text. `start` equals `end` if nothing is selected. */
interface Selected {
  start: number;
  end: number;
}

/** The amount that the user is typing, for example for a deposit. It is kept while the user visits another screen. */
export class KeyboardVM {
  text = '';
  /**
   * The number of characters after the caret when the user last pressed a key of the amount keyboard. Undefined if the
   * user then typed without this keyboard.
   */
  behindCaret?: number;
  #readSelected: () => Selected | undefined = () => undefined;
  #validate?: () => void;
  #clearErrors?: () => void;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Registers the callbacks of the visible form. Those of the previous form are no longer called. */
  init(validate?: () => void, clearErrors?: () => void) {
    this.#validate = validate;
    this.#clearErrors = clearErrors;
  }

  /**
   * Makes the amount keyboard insert digits at the caret of a field instead of the end of the text. Returns a function
   * that ends this.
   */
  followCaret(readSelected: () => Selected | undefined) {
    this.#readSelected = readSelected;
    return () => {
      this.#readSelected = () => undefined;
    };
  }

  addSymbol(symbol: string) {
    const { head, tail } = this._cut();
    const text = head + symbol + tail;
    if (text.length > MAX_SYMBOLS_INPUT_AMOUNT + 1) return;
    if (AMOUNT_PATTERN.test(text)) {
      this.text = text;
      this.behindCaret = tail.length;
      this.#clearErrors?.();
    }
    this._validateWhenIdle();
  }

  /** Sets any amount, even if it is longer than users can type, such as a large balance. */
  setAmount(text: string) {
    this.#clearErrors?.();
    this.text = text;
    this.behindCaret = 0;
    this._validateWhenIdle();
  }

  /**
   * Sets the amount to a text that the user pasted or typed on a hardware keyboard. Ignores the text if it isn't an
   * amount or is too long.
   */
  typeAmount(typed: string) {
    const text = readTypedAmount(typed, this.text);
    if (text === undefined || text === this.text) return;
    const isTooLong = text.length > MAX_SYMBOLS_INPUT_AMOUNT + 1 && text.length > this.text.length;
    if (isTooLong) return;
    this.setAmount(text);
    this.behindCaret = undefined;
  }

  /**
   * Deletes the selection or the character before the caret. Leading zeros may remain, because the user may type
   * another digit before them.
   */
  deleteSymbol() {
    const { head, selected, tail } = this._cut();
    this.setAmount((selected ? head : head.slice(0, -1)) + tail);
    this.behindCaret = tail.length;
  }

  deleteAmount() {
    this.text = '';
    this.behindCaret = undefined;
  }

  _cut() {
    const { text } = this;
    const { start, end } = this.#readSelected() ?? { start: text.length, end: text.length };
    return { head: text.slice(0, start), selected: text.slice(start, end), tail: text.slice(end) };
  }

  _validateWhenIdle() {
    const { text } = this;
    setTimeout(() => {
      if (this.text === text) this.#validate?.();
    }, VALIDATION_DELAY_MS);
  }
}

export const IKeyboardVMTid = createToken<KeyboardVM>('IKeyboardVMTid');
