import type { BasketOutcome } from '@/api/models/basket';

/** Creates an outcome of the bet slip as the server sends it. By default, each outcome belongs to a different match. */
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
