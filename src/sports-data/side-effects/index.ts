import { eventContainerActions } from '../open-event/line-event-container';

/** How those who have an event fetched hear of the answer, by who asks. */
export const eventsProviderSideEffects = {
  event: {
    onSuccess: eventContainerActions.fetchEventSuccess,
    onError: eventContainerActions.fetchEventError,
  },
};
