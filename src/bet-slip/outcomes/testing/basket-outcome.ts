import type { BasketOutcome } from '@/api/models/basket';

/** An outcome as the server's basket holds it. One event for each unless told otherwise. */
export const basketOutcome = (
  id: string,
  {
    odd = 2,
    maxBet = 100_000_00,
    eventId = id.charCodeAt(0),
    ...changes
  }: Partial<BasketOutcome> & {
    odd?: number;
    eventId?: number;
  } = {},
): BasketOutcome => ({
  id,
  maxBet,
  status: 'CATEGORY_TRADING',
  outcomeCategoryId: 1,
  probability: { eventId, outcomeTypeId: 1, parameters: [], odd, tradingStatus: 'PROBABILITY_TRADING' },
  event: {
    id: eventId,
    // That day in every time zone.
    eventDate: new Date(2026, 11, 23, 14).toISOString(),
    live: true,
    status: 'EVENT_TRADING',
    tournament: { id: 1, name: 'Cup', sportId: 1 },
    competitors: [],
  },
  ...changes,
});
