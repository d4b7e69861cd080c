import type { BasketOutcome } from '@/api/models/basket';
import { isEqual } from '@/core/utils/is-equal';

/** What the cards of the bet slip show. */
const toShown = ({ id, status, probability, event }: BasketOutcome) => [
  id,
  status,
  probability.tradingStatus,
  probability.odd,
  event.status,
];

/** @kept */
export const isEqualOutcomesBasket = (previous: readonly BasketOutcome[], next: readonly BasketOutcome[]) =>
  isEqual(previous.map(toShown), next.map(toShown));
