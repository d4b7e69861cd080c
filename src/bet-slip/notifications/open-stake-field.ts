import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/**
 * Returns whether the bet slip is open, so that the user can see errors below its stake fields. The stake field in the
 * panel for a single bet doesn't count, because this panel closes before the server responds.
 */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
