import type { Event } from '@/api/models/events';

type WithOdds = Pick<Event, 'probabilities'>;

/**
 * @kept Not used by this app, but by other apps that share this code and compare the odds of events before they
 * re-render them.
 */
export const probabilitiesChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.timestamp !== next.probabilities?.timestamp;

/**
 * @kept Not used by this app, but by other apps that share this code and compare the odds of events before they
 * re-render them.
 */
export const probabilitiesVersionChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.version !== next.probabilities?.version;
