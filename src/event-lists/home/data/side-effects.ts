import { mainPageProviderActions as actions } from './slice';

/** The actions that are dispatched when the events of a list have loaded or failed to load. */
export const eventsProviderSideEffectsCore = {
  topLiveEvents: {
    onSuccess: actions.fetchTopLiveEventsSuccess,
    onError: actions.fetchTopLiveEventsError,
  },
  topLineEvents: {
    onSuccess: actions.fetchTopLineEventsSuccess,
    onError: actions.fetchTopLineEventsError,
  },
  upcomingEvents: {
    onSuccess: actions.fetchUpcomingEventsSuccess,
    onError: actions.fetchUpcomingEventsError,
  },
};
