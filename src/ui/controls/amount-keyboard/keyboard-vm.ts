import { makeAutoObservable } from 'mobx';
import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';
import { createToken } from '@/core/ioc';

/** A text longer than this takes no further key, so that the keys build one of nine characters at most. */
export const MAX_SYMBOLS_INPUT_AMOUNT = 8;

const REST_BEFORE_VALIDATION = 1000;

/** Whatever the keys can make. */
export const AMOUNT_PATTERN = /^(?:(?:0|[1-9]\d*)(?:\.\d{0,2})?)?$/;

/**
 * What a field's text is after a key or a paste, without spaces and with a point for a comma. Nothing for no amount. One
 * that may mean another stays in the field, whose rules refuse it.
 */
export const readTypedAmount = (typed: string) => {
  const text = toPlainAmount(typed);
  const isNumber = /^[\d.]*$/.test(text);
  return AMOUNT_PATTERN.test(text) || (isNumber && isAmbiguousAmount(text)) ? text : undefined;
};

/** Places in the text of an amount. Both are the same where only the caret stands. */
interface Selected {
  start: number;
  end: number;
}

/** The amount being typed, one for all keypads, so it is still there on the next screen. */
export class KeyboardVM {
  text = '';
  /** So many symbols stand behind the caret after the last key. Nothing if the field itself was typed in. */
  behindCaret?: number;
  #readSelected: () => Selected | undefined = () => undefined;
  #validate?: () => void;
  #clearErrors?: () => void;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Makes the form on screen the one that is told of changes. */
  init(validate?: () => void, clearErrors?: () => void) {
    this.#validate = validate;
    this.#clearErrors = clearErrors;
  }

  /** Makes the keys type where the caret of a field stands, as long as it has one. Gives back the way to end that. */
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
    this._validateAtRest();
  }

  /** Takes any text whole, such as a balance longer than the keys could type. */
  setAmount(text: string) {
    this.#clearErrors?.();
    this.text = text;
    this.behindCaret = 0;
    this._validateAtRest();
  }

  /** Takes what a field of its own reports. What the keys couldn't make changes nothing. */
  typeAmount(typed: string) {
    const text = readTypedAmount(typed);
    if (text === undefined || text === this.text) return;
    const isTooLong = text.length > MAX_SYMBOLS_INPUT_AMOUNT + 1 && text.length > this.text.length;
    if (isTooLong) return;
    this.setAmount(text);
    this.behindCaret = undefined;
  }

  /** Takes zeros at the beginning for a while: another figure may come before them. */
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

  _validateAtRest() {
    const { text } = this;
    setTimeout(() => {
      if (this.text === text) this.#validate?.();
    }, REST_BEFORE_VALIDATION);
  }
}

export const IKeyboardVMTid = createToken<KeyboardVM>('IKeyboardVMTid');
