import type { EventSource } from '@/api/models/events';
import type { EventProbability } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventSourceType } from '@/core/wire';

/** The id that the statistics widgets know the event by: the last part of "sr:match:7001". */
export const getEventBetradarSourceId = (sources?: readonly EventSource[] | null) =>
  sources?.find(({ sourceType }) => sourceType === EventSourceType.Betradar)?.sourceEventId.split(':')[2];

/** @kept */
export const getBetOutcomeId = ({
  eventId,
  outcomeTypeId,
  parameters = [],
}: Pick<EventProbability, 'eventId' | 'outcomeTypeId' | 'parameters'>) => {
  const inOrder = [...parameters].sort((first, second) => {
    if (first.type === second.type) return 0;
    return first.type < second.type ? -1 : 1;
  });
  return `${eventId}-${outcomeTypeId}-${inOrder.map(({ value }) => value).join('-')}`;
};

type ShownProbability = Omit<EventProbability, 'outcomeTypeId'> & { outcomeTypeId?: number };

/** @kept A card's cell for a main outcome. One that the event lacks is shown as suspended. */
export const getProbability = ({
  outcomeType,
  probs,
  mainOutcomeTypes,
  eventId,
}: {
  outcomeType: string;
  /** By outcome type id. */
  probs: Record<number, EventProbability>;
  /** Outcome type ids by main outcome code. */
  mainOutcomeTypes: Record<string, number>;
  eventId: number;
}): ShownProbability => {
  const outcomeTypeId = mainOutcomeTypes[outcomeType];
  const found = outcomeTypeId === undefined ? undefined : probs[outcomeTypeId];
  // The same object for the same odd, so that its cell isn't drawn again.
  if (found) return found.eventId === eventId ? found : { ...found, eventId };
  return {
    odd: 0,
    outcomeTypeId,
    parameters: [],
    suspended: true,
    tradingStatus: EventProbabilityTradingStatus.Suspended,
    eventId,
  };
};
