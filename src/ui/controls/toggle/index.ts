export { BUTTON_HEIGHT, BUTTON_WIDTH, CIRCLE_SIZE } from './compact-measures';
export { EToggleType, Toggle } from './Toggle';
export { createToggle, EToggleState, ToggleVM } from './toggle-vm';
