import { makeAutoObservable } from 'mobx';
import { isAmbiguousAmount, toPlainAmount } from '@/core/amounts/input';
import { createToken } from '@/core/ioc';

/** A text longer than this takes no further key, so that the keys build one of nine characters at most. */
export const MAX_SYMBOLS_INPUT_AMOUNT = 8;

const REST_BEFORE_VALIDATION = 1000;

const canFollow = (text: string, symbol: string) => {
  if (symbol === '.') return text !== '' && !text.includes('.');
  const decimals = text.split('.')[1] ?? '';
  return text !== '0' && decimals.length < 2;
};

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

/** The amount being typed, one for all keypads, so it is still there on the next screen. */
export class KeyboardVM {
  text = '';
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

  addSymbol(symbol: string) {
    if (this.text.length > MAX_SYMBOLS_INPUT_AMOUNT) return;
    if (canFollow(this.text, symbol)) {
      this.text += symbol;
      this.#clearErrors?.();
    }
    this._validateAtRest();
  }

  /** Takes any text whole, such as a balance longer than the keys could type. */
  setAmount(text: string) {
    this.#clearErrors?.();
    this.text = text;
    this._validateAtRest();
  }

  /** Takes what a field of its own reports. What the keys couldn't make changes nothing. */
  typeAmount(typed: string) {
    const text = readTypedAmount(typed);
    if (text === undefined || text === this.text) return;
    const isTooLong = text.length > MAX_SYMBOLS_INPUT_AMOUNT + 1 && text.length > this.text.length;
    if (!isTooLong) this.setAmount(text);
  }

  deleteSymbol() {
    this.setAmount(this.text.slice(0, -1));
  }

  deleteAmount() {
    this.text = '';
  }

  _validateAtRest() {
    const { text } = this;
    setTimeout(() => {
      if (this.text === text) this.#validate?.();
    }, REST_BEFORE_VALIDATION);
  }
}

export const IKeyboardVMTid = createToken<KeyboardVM>('IKeyboardVMTid');
