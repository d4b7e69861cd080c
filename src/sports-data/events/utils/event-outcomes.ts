import type { EventSource } from '@/api/models/events';
import type { EventProbability } from '@/api/models/odds';
import { EventProbabilityTradingStatus, EventSourceType } from '@/core/wire';

/**
 * Returns the id that the widgets with match statistics need, such as "7001" if the id in `sources` is "sr:match:7001".
 */
export const getEventBetradarSourceId = (sources?: readonly EventSource[] | null) =>
  sources?.find(({ sourceType }) => sourceType === EventSourceType.Betradar)?.sourceEventId.split(':')[2];

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the id of an outcome, such as
 * "7001-34-2.5" for event 7001, outcome type 34 and a total of 2.5.
 */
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

/**
 * @kept Not used by this app, but by other apps that share this code. Returns an event's odd for an outcome type such
 * as "home win". If the event has no such odd, returns a suspended one.
 */
export const getProbability = ({
  outcomeType,
  probs,
  mainOutcomeTypes,
  eventId,
}: {
  outcomeType: string;
  /** Odds by the id of their outcome type, such as "home win". */
  probs: Record<number, EventProbability>;
  /**
   * The ids of the outcome types that event lists show, by their codes. For example, "П1" is the code of a home win.
   */
  mainOutcomeTypes: Record<string, number>;
  eventId: number;
}): ShownProbability => {
  const outcomeTypeId = mainOutcomeTypes[outcomeType];
  const found = outcomeTypeId === undefined ? undefined : probs[outcomeTypeId];
  // Return the same object if possible, so that the outcome doesn't re-render.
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
