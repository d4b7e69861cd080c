import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectOutcomes } from '@/sports-data/outcomes/selectors';

/**
 * The store in which the event keeps its last outcomes while it has none. Many matches lose their odds for some seconds:
 * a list that is drawn anew afterwards begins at its top, with nothing folded and no group chosen. Whoever draws by it
 * covers what can't be bet on.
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
