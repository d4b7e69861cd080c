export { Toggle } from './Toggle';
export { createToggle, ToggleVM } from './toggle-vm';
