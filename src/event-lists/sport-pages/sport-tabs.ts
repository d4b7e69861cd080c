import type { ITabsModel } from '@/ui/top-tabs';

/**
 * Creates one tab for each sport. `component` is the content of the page that belongs to each tab. The tab bar itself
 * doesn't need it.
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
