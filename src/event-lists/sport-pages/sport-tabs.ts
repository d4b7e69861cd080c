import type { ITabsModel } from '@/ui/top-tabs';

/**
 * Creates one tab for each sport. `component` is the content of each tab's page. Omit it if you only need the tab bar.
 */
export const createSportTabs = (
  routeName: string,
  sportIds: readonly number[],
  component?: ITabsModel['component'],
): ITabsModel[] =>
  sportIds.map((sportId) => ({
    routeName,
    uniqId: String(sportId),
    tabProps: { el: { id: String(sportId) }, hasBackground: true },
    screenParams: { sportId },
    component,
  }));
