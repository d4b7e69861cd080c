export { Icon, type IconProps } from './Icon';
export { COUNTRIES_ICON_MAP, ICON_MAP, type IconName } from './icon-map';
export { EOddChange } from './odd-change';
export { SPORTS_ICON_BACKGROUND_COLOR_MAP, SPORTS_ICON_MAP } from './sports-by-id';
