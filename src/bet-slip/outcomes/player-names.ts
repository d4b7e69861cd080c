import type { BasketOutcome } from '@/api/models/basket';
import { addPlayerNames } from '@/sports-data/players/player-names';
import type { PlayersMap } from '@/sports-data/vocabulary/outcome-types';

/** @kept */
export const getEnrichOutcomesWithPlayerNames = (
  outcomes: readonly BasketOutcome[],
  players?: PlayersMap,
): BasketOutcome[] =>
  outcomes.map((outcome) => ({
    ...outcome,
    probability: { ...outcome.probability, ...addPlayerNames([outcome.probability], players)[0] },
  }));
