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
   * The other screen that a press opens, if the tab's page isn't below this tab bar. Such a tab is only a link, so it
   * is never highlighted.
   */
  host?: HostScreenName;
  component?: ComponentType<{ route: { params?: object } }>;
}

export const isDynamicTab = (tab: ITabsModel): tab is ITabsModel & { uniqId: string } => 'uniqId' in tab;

/** Returns the name of the tab's route. */
export const getTabKey = (tab: ITabsModel) =>
  isDynamicTab(tab) ? `${tab.routeName}${tab.uniqId}` : tab.routeName;
