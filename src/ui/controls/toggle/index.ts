export { EToggleType, Toggle } from './Toggle';
export { createToggle, EToggleState, ToggleVM } from './toggle-vm';
export { BUTTON_HEIGHT, BUTTON_WIDTH, CIRCLE_SIZE } from './unused-compact-measures';
