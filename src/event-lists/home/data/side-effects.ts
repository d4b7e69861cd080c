import { mainPageProviderActions as actions } from './slice';

/** The actions to dispatch when a list of events on the home page has loaded or failed to load. */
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
