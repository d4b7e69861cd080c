export { getColor } from './get-color';
export { SportIcon } from './SportIcon';
export { SPORTS_ICON_MAP } from './sports-by-code';
