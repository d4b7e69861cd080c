import type { ITabsModel } from '@/ui/top-tabs';

/** The tabs of a menu, one a sport: for the sport bar, and with a component for what it switches. */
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
