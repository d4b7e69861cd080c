import type { Event } from '@/api/models/events';

type WithOdds = Pick<Event, 'probabilities'>;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether the server has calculated the
 * odds of an event again.
 */
export const probabilitiesChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.timestamp !== next.probabilities?.timestamp;

/**
 * @kept Not used by this app, but by other apps that share this code. Returns whether the odds of an event have
 * changed. The server sends a new `version` with each change.
 */
export const probabilitiesVersionChanged = (previous: WithOdds, next: WithOdds) =>
  previous.probabilities?.version !== next.probabilities?.version;
