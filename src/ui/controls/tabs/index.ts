export { ETabsSkeletonType, TableBetsColumnsTabsSkeleton, TabsSkeleton } from './skeletons';
export { selectSportSlot } from './sport-slot';
export { TabCommon } from './TabBarCommon';
export { TabSport } from './TabBarSport';
export { ETabsType, Tabs } from './Tabs';
export { type TabEntry, TabsVM } from './tabs-vm';
