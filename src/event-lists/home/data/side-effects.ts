import { mainPageProviderActions as actions } from './slice';

/** How the lists hear of the events that they asked for. */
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
