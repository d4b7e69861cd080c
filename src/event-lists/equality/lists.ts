import type { Event } from '@/api/models/events';
import type { HotProbabilityMarketType } from '@/core/wire';

/**
 * True if both lists contain the same events in the same order and groups. Lists ignore other changes, such as a new
 * score, because the card of each event reads them from the store and re-renders by itself.
 */
export const isEqualListShape = (previous: readonly Event[], next: readonly Event[]) =>
  previous.length === next.length &&
  previous.every((event, index) => {
    const other = next[index];
    return (
      event === other ||
      (event.id === other?.id &&
        event.eventDate === other.eventDate &&
        event.tournament.name === other.tournament.name)
    );
  });

/**
 * True if both lists contain the same sports in the same order. Ignores how many events each sport has, because the
 * tabs of the sports don't show these numbers.
 */
export const isEqualLiveSportsCounter = (
  previous: readonly { id: number }[],
  next: readonly { id: number }[],
) => previous.length === next.length && previous.every(({ id }, index) => id === next[index]?.id);

/**
 * Each sport has its own list of events. When the user selects another market, such as totals, only the visible list
 * re-renders. Returns true if the list of `sportId` needn't re-render.
 */
export const isEqualLiveSportId = (
  previousTab: HotProbabilityMarketType,
  nextTab: HotProbabilityMarketType,
  sportId?: number,
  shownSportId?: number,
) => sportId !== shownSportId || previousTab === nextTab;
