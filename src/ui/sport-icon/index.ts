export { getColor } from './get-color';
export { SportIcon } from './SportIcon';
export { SPORTS_ICON_MAP_BY_CODE } from './sports-by-code';
