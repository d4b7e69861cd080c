import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/**
 * Whether the slip is open, so that the user sees messages below its stake fields. The fast panel closes before the
 * result of a bet arrives.
 */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
