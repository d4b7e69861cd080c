import { eventContainerActions } from '../open-event/line-event-container';
import * as homePage from '../unused-list-containers/home-page-container';
import * as line from '../unused-list-containers/line-container';
import * as lineTournaments from '../unused-list-containers/line-tournaments-container';

/** The actions to dispatch after a request for events or tournaments has succeeded or failed. */
export const eventsProviderSideEffects = {
  event: {
    onSuccess: eventContainerActions.fetchEventSuccess,
    onError: eventContainerActions.fetchEventError,
  },

  // This app doesn't register the slices for `lineTournaments`, `lineEvents` and `topEvents`, so their actions have no
  // effect here. Some of the other apps that share this code do.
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
