import { IAuthServiceTid } from '@/account/session/auth-service';
import { container } from '@/core/ioc';
import { store } from '@/core/store';
import { cameBack, wokeUp } from '@/core/store/came-back';
import { mainPageProviderActions } from '@/event-lists/home/data/slice';
import type { Sleep } from '@/platform/sleep';
import type { ReturnStep } from './app-state-service';

/** For workflows that wait to ask again. */
export const tellOfReturn = () => void store.dispatch(cameBack());

/** Update streams reconnect without help. */
const renewOdds = () => void store.dispatch(mainPageProviderActions.refreshMainPage());

/** What is done when the user returns to the app, because what it shows is old. */
export const returnSteps: ReturnStep[] = [
  // First the token: the old one may have expired meanwhile.
  ({ wasShort }) => {
    if (!wasShort) void container.get(IAuthServiceTid).renewOnReturn().then(tellOfReturn);
  },
  renewOdds,
];

/** Called after the device has slept or the app was hidden. */
export const wakeUp = ({ wasInSight }: Sleep) => {
  store.dispatch(wokeUp());
  if (wasInSight) renewOdds();
};
