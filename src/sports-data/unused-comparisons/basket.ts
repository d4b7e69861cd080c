import type { BasketOutcome } from '@/api/models/basket';
import { isEqual } from '@/core/utils/is-equal';

/** Returns the values that can change how an outcome looks in the bet slip, such as its odd. */
const toShown = ({ id, status, probability, event }: BasketOutcome) => [
  id,
  status,
  probability.tradingStatus,
  probability.odd,
  event.status,
];

/**
 * @kept Not used by this app, but by other apps that share this code and compare the outcomes in the bet slip before
 * they re-render it.
 */
export const isEqualOutcomesBasket = (previous: readonly BasketOutcome[], next: readonly BasketOutcome[]) =>
  isEqual(previous.map(toShown), next.map(toShown));
