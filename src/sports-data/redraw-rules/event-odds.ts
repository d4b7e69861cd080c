import type { Event } from '@/api/models/events';

type WithOdds = Pick<Event, 'probabilities'>;

/** @kept */
export const probabilitiesChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.timestamp !== next.probabilities?.timestamp;

/** @kept */
export const probabilitiesVersionChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.version !== next.probabilities?.version;
