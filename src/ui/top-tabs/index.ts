export { EGetCurrentRouteType, TabBar } from './TabBar';
export { TopTabNavigator } from './TopTabNavigator';
export { getTabKey, type ITabsModel, isDynamicTab } from './tab-model';
export { ITopTabNavigatorVMTid, TopTabNavigatorVM } from './top-tab-navigator-vm';
