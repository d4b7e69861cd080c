import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/**
 * Returns whether the screen of the bet slip is open, which shows errors below its stake fields. The small panel for a
 * bet on one outcome also has a stake field, but closes before the server can report an error.
 */
export const isStakeFieldOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.BasketModal;
