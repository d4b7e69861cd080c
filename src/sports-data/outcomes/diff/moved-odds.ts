import type { EventProbability, OutcomeParameter } from '@/api/models/odds';
import { isEqual } from '@/core/utils/is-equal';
import { EventProbabilityTradingStatus } from '@/core/wire';
import type { EventOutcomes, OutcomesOrigin } from '../../vocabulary/outcome-types';
import type { OutcomesSource } from '../outcomes-source';

// Most answers of the server differ from the one before in a few odds. Comparing the two answers finds these at a
// fraction of what it costs to group the whole event anew.

/** Decide which outcomes are shown. */
const INPUTS = [
  'sportId',
  'vMarketsInfo',
  'vCategoriesInfo',
  'vCategoriesSortedIds',
  'marketsMap',
  'playersMap',
] satisfies (keyof OutcomesOrigin)[];

export const getOrigin = (source: OutcomesSource, hasTwins = false): OutcomesOrigin => ({
  eventMarkets: hasTwins ? undefined : source.eventMarkets,
  sportId: source.sportId,
  eventCompetitors: source.eventCompetitors,
  marketsMap: source.marketsMap,
  playersMap: source.playersMap,
  vCategoriesInfo: source.vCategoriesInfo,
  vCategoriesSortedIds: source.vCategoriesSortedIds,
  vMarketsInfo: source.vMarketsInfo,
});

/** Whether the outcomes have names from other competitors or markets, such as those of the previous language. */
export const areNamesOutdated = ({ origin }: EventOutcomes, source: OutcomesSource) =>
  !!origin &&
  (origin.marketsMap !== source.marketsMap ||
    origin.vMarketsInfo !== source.vMarketsInfo ||
    !isEqual(origin.eventCompetitors, source.eventCompetitors));

/** An outcome type has parameters of its own types, so these can differ only where several change places. */
const haveEqualParameters = (first?: OutcomeParameter[], second?: OutcomeParameter[]) => {
  const count = first?.length ?? 0;
  if (count !== (second?.length ?? 0)) return false;
  for (let index = 0; index < count; index++) {
    if (first?.[index]?.value !== second?.[index]?.value) return false;
    if (count > 1 && first?.[index]?.type !== second?.[index]?.type) return false;
  }
  return true;
};

const isSameOutcome = (first: EventProbability, second: EventProbability) =>
  first.outcomeTypeId === second.outcomeTypeId &&
  first.virtualMarketId === second.virtualMarketId &&
  haveEqualParameters(first.parameters, second.parameters);

const isSettled = ({ tradingStatus }: EventProbability) =>
  tradingStatus === EventProbabilityTradingStatus.Settled;

/**
 * The odds that differ from those that the stored outcomes were computed from, in value or trading status.
 * Nothing when more than that differs, or when it isn't known what the outcomes were computed from.
 */
export const findMovedOdds = (source: OutcomesSource): EventProbability[] | undefined => {
  const known = source.prevOutcomes.origin;
  if (!known?.eventMarkets || source.forcePlayersUpdate) return undefined;
  if (INPUTS.some((input) => source[input] !== known[input])) return undefined;
  if (known.eventMarkets.length !== source.eventMarkets.length) return undefined;

  const moved: EventProbability[] = [];
  for (let place = 0; place < source.eventMarkets.length; place++) {
    const before = known.eventMarkets[place]?.probabilities ?? [];
    const now = source.eventMarkets[place]?.probabilities ?? [];
    if (before === now) continue;
    if (before.length !== now.length) return undefined;
    for (let index = 0; index < now.length; index++) {
      const old = before[index];
      const fresh = now[index];
      if (!old || !fresh || !isSameOutcome(old, fresh)) return undefined;
      if (old.odd === fresh.odd && old.tradingStatus === fresh.tradingStatus) continue;
      if (isSettled(old) || isSettled(fresh)) return undefined;
      moved.push(fresh);
    }
  }
  return moved;
};
