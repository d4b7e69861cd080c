import { eventContainerActions } from '../open-event/line-event-container';
import * as homePage from '../unused-list-containers/home-page-container';
import * as line from '../unused-list-containers/line-container';
import * as lineTournaments from '../unused-list-containers/line-tournaments-container';

/** How those who have events fetched hear of the answer, by who asks. */
export const eventsProviderSideEffects = {
  event: {
    onSuccess: eventContainerActions.fetchEventSuccess,
    onError: eventContainerActions.fetchEventError,
  },

  // For lists whose slice somebody has registered; otherwise nobody hears.
  lineTournaments: {
    onSuccess: lineTournaments.actions.fetchLineTournamentsSuccess,
    onError: lineTournaments.actions.fetchLineTournamentsError,
  },
  lineEvents: { onSuccess: line.actions.fetchLineSuccess, onError: line.actions.fetchLineError },
  topEvents: {
    onSuccess: homePage.actions.fetchTopEventsSuccess,
    onError: homePage.actions.fetchTopEventsError,
  },
};
