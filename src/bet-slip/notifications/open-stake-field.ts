import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/**
 * True if the screen with the bet slip is open, where the user sees messages below the stake fields. The panel for a
 * single bet has a stake field, too, but closes before the result of the bet arrives.
 */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
