import type { BasketOutcome } from '@/api/models/basket';

/** Creates an outcome as the server's basket contains it. Each outcome has its own event by default. */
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
    // Local time, so that the date is the same in every time zone.
    eventDate: new Date(2026, 11, 23, 14).toISOString(),
    live: true,
    status: 'EVENT_TRADING',
    tournament: { id: 1, name: 'Cup', sportId: 1 },
    competitors: [],
  },
  ...changes,
});
