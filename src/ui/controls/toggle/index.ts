export { EToggleType, Toggle } from './Toggle';
export { createToggle, EToggleState, ToggleVM } from './toggle-vm';
