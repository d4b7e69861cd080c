import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/**
 * Whether the slip is open, so that the user sees messages below its stake fields. The panel for a single bet also has
 * a stake field, but closes before the result of the bet arrives.
 */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
