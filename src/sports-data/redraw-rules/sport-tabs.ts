import type { HotProbabilityMarketType } from '@/core/wire';

/** For the tabs of sports, which show no counts. */
export const isEqualLiveSportsCounter = (
  previous: readonly { id: number }[],
  next: readonly { id: number }[],
) => previous.length === next.length && previous.every(({ id }, index) => id === next[index]?.id);

/** A list that isn't the shown one leaves the new tab for later. */
export const isEqualLiveSportId = (
  previousTab: HotProbabilityMarketType,
  nextTab: HotProbabilityMarketType,
  sportId?: number,
  shownSportId?: number,
) => sportId !== shownSportId || previousTab === nextTab;
