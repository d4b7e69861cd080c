import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectOutcomes } from '@/sports-data/outcomes/selectors';

/**
 * Returns a store in which the event keeps its last outcomes while it has none. Many matches lose their odds for a few
 * seconds. Without this, the list would be rendered anew and lose its scroll position, collapsed categories and
 * selected group. Components that use this store must cover the old odds.
 */
export const useHeldOutcomes = (eventId: number) => {
  const store = useStore<RootState>();
  return useMemo(() => {
    let held = selectOutcomes(store.getState(), eventId);
    let latest = { state: store.getState(), shown: store.getState() };
    const getState = () => {
      const state = store.getState();
      if (state === latest.state) return latest.shown;
      const outcomes = selectOutcomes(state, eventId);
      if (outcomes.categories.length > 0) held = outcomes;
      const { eventsProvider } = state;
      const shown =
        outcomes === held
          ? state
          : {
              ...state,
              eventsProvider: {
                ...eventsProvider,
                outcomes: { ...eventsProvider.outcomes, [eventId]: held },
              },
            };
      latest = { state, shown };
      return shown;
    };
    return { ...store, getState };
  }, [store, eventId]);
};
