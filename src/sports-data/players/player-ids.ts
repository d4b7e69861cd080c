import type { BasketOutcome } from '@/api/models/basket';
import type { Bet } from '@/api/models/bets';
import type { Event } from '@/api/models/events';
import type { OutcomeParameter } from '@/api/models/odds';
import { ParameterType } from '@/core/wire';

interface Outcome {
  parameters?: OutcomeParameter[];
}

/** Returns the ids of all players who appear in the outcomes, without duplicates. */
export const getPlayerIds = (outcomes: readonly Outcome[]) => {
  const parameters = outcomes.flatMap((outcome) => outcome.parameters ?? []);
  const ofPlayers = parameters.filter(({ type }) => type === ParameterType.PlayerId);
  return [...new Set(ofPlayers.map(({ value }) => Number(value)))];
};

export const getPlayerIdsForEvent = (event?: Pick<Event, 'probabilities'>) =>
  getPlayerIds(event?.probabilities?.markets.flatMap(({ probabilities }) => probabilities) ?? []);

export const getPlayerIdsForBasket = (outcomes: readonly Pick<BasketOutcome, 'probability'>[]) =>
  getPlayerIds(outcomes.map(({ probability }) => probability));

export const getPlayerIdsForBetsHistory = (bets: readonly Pick<Bet, 'outcomes'>[]) =>
  getPlayerIds(bets.flatMap(({ outcomes }) => outcomes ?? []));
