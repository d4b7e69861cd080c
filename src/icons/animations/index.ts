export { loading } from './loading';
export { MainBottomTabsIconsMap } from './tab-icons';
