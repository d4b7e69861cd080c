import type { ComponentType } from 'react';
import type { HostScreenName } from '@/core/navigation';
import type { TabEntry } from '@/ui/controls/tabs';

/**
 * A tab and the route that it opens. Routes with a `uniqId` are created while the app runs, such as one for each sport.
 */
export interface ITabsModel {
  routeName: string;
  uniqId?: string;
  tabProps: { el: TabEntry; hasBackground?: boolean };
  screenParams?: Record<string, unknown>;
  /**
   * The screen that contains the tab's page, if this isn't the current screen. For example, if there are no live
   * matches, the tabs on the screen for live matches open the screen for upcoming ones. Such tabs are never
   * highlighted.
   */
  host?: HostScreenName;
  component?: ComponentType<{ route: { params?: object } }>;
}

export const isDynamicTab = (tab: ITabsModel): tab is ITabsModel & { uniqId: string } => 'uniqId' in tab;

/** Returns the name of the tab's route. */
export const getTabKey = (tab: ITabsModel) =>
  isDynamicTab(tab) ? `${tab.routeName}${tab.uniqId}` : tab.routeName;
