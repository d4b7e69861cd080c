export { DEFAULT_BUTTONS, EKeyboardType, Keyboard } from './Keyboard';
export { PassKeyboardButtonsLine } from './PassKeyboardButtonsLine';
