export { loading } from './loading';
export { suspendedClock } from './suspended-clock';
export { MainBottomTabsIconsMap } from './tab-icons';
