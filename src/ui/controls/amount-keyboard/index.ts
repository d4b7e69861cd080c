export type { FormCallbacks } from './AmountKeyboardButton';
export { AmountKeyboardButtonLine } from './AmountKeyboardButtonLine';
export {
  AMOUNT_PATTERN,
  IKeyboardVMTid,
  KeyboardVM,
  MAX_SYMBOLS_INPUT_AMOUNT,
  readTypedAmount,
} from './keyboard-vm';
