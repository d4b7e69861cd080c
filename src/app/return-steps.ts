import { IAuthServiceTid } from '@/account/session/auth-service';
import { EEventMessageSSEType } from '@/api/streams';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { cameBack, wokeUp } from '@/core/store/came-back';
import { mainPageProviderActions } from '@/event-lists/home/data/slice';
import type { Sleep } from '@/platform/sleep';
import { selectAreTopEventsFlowing } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import type { ReturnStep } from './app-state-service';

/** For workflows that wait to ask again. */
export const tellOfReturn = () => void store.dispatch(cameBack());

const renewOdds = () => {
  store.dispatch(mainPageProviderActions.resubscribeSseMainPage());
  store.dispatch(mainPageProviderActions.refreshMainPage());
};

/** What is done when the user comes back to the app: its streams were cut, and what it shows is old. */
export const returnSteps: ReturnStep[] = [
  // First the token: the old one may have expired meanwhile.
  ({ wasShort }) => {
    if (!wasShort) void container.get(IAuthServiceTid).renewOnReturn().then(tellOfReturn);
  },
  // By themselves the streams would go on from where they were first opened, and tell the odds of then as new.
  renewOdds,
];

/** A device that slept with the app in sight hasn't told its streams, which seem to be open still. */
export const wakeUp = ({ since, wasInSight }: Sleep) => {
  store.dispatch(wokeUp());
  if (!wasInSight) return;
  if (selectAreTopEventsFlowing(store.getState())) {
    const type = EEventMessageSSEType.PENDING;
    store.dispatch(eventsProviderActions.setTopEventsSSEStatus({ type, currentAt: since }));
  }
  renewOdds();
};
