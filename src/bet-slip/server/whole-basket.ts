import type { Basket, BasketOutcome } from '@/api/models/basket';
import { event as readEvent } from '@/api/models/events';

const readOutcome = (outcome: BasketOutcome): BasketOutcome[] => {
  const event = readEvent(outcome.event);
  const { odd }: Partial<BasketOutcome['probability']> = outcome.probability ?? {};
  return event && typeof odd === 'number' ? [{ ...outcome, event }] : [];
};

/** An outcome that comes incomplete isn't shown, and so not bet on. The others stay. */
export const readBasket = (basket: Basket): Basket => ({
  ...basket,
  outcomes: basket.outcomes.flatMap(readOutcome),
});
