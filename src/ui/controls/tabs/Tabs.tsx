import { type ComponentType, memo } from 'react';
import type { BarProps } from './TabBar';
import { TabBarCommon } from './TabBarCommon';
import { TabBarRound } from './TabBarRound';
import { TabBarSegmented } from './TabBarSegmented';
import { TabBarSport } from './TabBarSport';

export const ETabsType = {
  COMMON: 'TabType_common',
  ROUND: 'TabType_round',
  SEGMENTED: 'TabType_segmented',
  SPORT: 'TabType_sport',
} as const;
export type ETabsType = (typeof ETabsType)[keyof typeof ETabsType];

const TABS_CONTENT: Partial<Record<string, ComponentType<BarProps>>> = {
  [ETabsType.COMMON]: TabBarCommon,
  [ETabsType.ROUND]: TabBarRound,
  [ETabsType.SEGMENTED]: TabBarSegmented,
  [ETabsType.SPORT]: TabBarSport,
};

export const Tabs = memo(({ type, ...props }: BarProps & { type: ETabsType }) => {
  const Bar = TABS_CONTENT[type];
  return Bar && <Bar {...props} />;
});
