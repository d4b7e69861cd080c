import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/** Whether the user sees what is written under the stakes once a bet has left: the fast panel closes with the press. */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
