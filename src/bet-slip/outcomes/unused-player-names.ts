import type { BasketOutcome } from '@/api/models/basket';
import { withPlayerNames } from '@/sports-data/players/player-names';
import type { PlayersMap } from '@/sports-data/vocabulary/outcome-types';

/**
 * @kept Not used by this app, but by other apps that share this code and add the names of players to the outcomes in
 * the bet slip.
 */
export const getEnrichOutcomesWithPlayerNames = (
  outcomes: readonly BasketOutcome[],
  players?: PlayersMap,
): BasketOutcome[] =>
  outcomes.map((outcome) => ({ ...outcome, probability: withPlayerNames(outcome.probability, players) }));
