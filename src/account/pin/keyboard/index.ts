export { DEFAULT_BUTTONS, EKeyboardType, Keyboard } from './Keyboard';
