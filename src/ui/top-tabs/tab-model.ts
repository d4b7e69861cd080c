import type { ComponentType } from 'react';
import type { HostScreenName } from '@/core/navigation';
import type { TabEntry } from '@/ui/controls/tabs';

/** A tab stands for a route: of a fixed name, or of one made at run time from a prefix and an id. */
export interface ITabsModel {
  routeName: string;
  uniqId?: string;
  /** Handed on to what draws the tab. */
  tabProps: { el: TabEntry; hasBackground?: boolean };
  screenParams?: Record<string, unknown>;
  /** Another screen that contains the route of a dynamic tab. Such a tab leads away, so it is never the active one. */
  host?: HostScreenName;
  component?: ComponentType<{ route: { params?: object } }>;
}

export const isDynamicTab = (tab: ITabsModel): tab is ITabsModel & { uniqId: string } => 'uniqId' in tab;

/** The name of the tab's route. */
export const getTabKey = (tab: ITabsModel) =>
  isDynamicTab(tab) ? `${tab.routeName}${tab.uniqId}` : tab.routeName;
