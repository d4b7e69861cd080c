import { rulesOf, sportIds } from '../rules';
import type { HotProbabilitiesGroupRecord } from '../types';

/** The columns in lists of matches, each with the id of the market whose odds it shows. */
const columns = [
  ['MATCH_WINNER_X3', 102],
  ['MATCH_WINNER_X2', 105],
  ['DOUBLE_CHANCE', 108],
  ['HANDICAP', 104],
  ['TOTAL', 101],
  ['HANDICAP_WITH_OT', 106],
  ['TOTAL_WITH_OT', 107],
] as const;

const groups = [
  ['MATCH_WINNER_X3', 'DOUBLE_CHANCE', 'HANDICAP', 'TOTAL'],
  ['MATCH_WINNER_X2', 'HANDICAP_WITH_OT', 'TOTAL_WITH_OT'],
  ['MATCH_WINNER_X2', 'HANDICAP', 'TOTAL'],
  ['MATCH_WINNER_X2'],
] as const;

const marketsOfColumns = (names: readonly string[]) =>
  columns.filter(([name]) => names.includes(name)).map(([, marketId]): number => marketId);

/**
 * Returns the index of the first group in `groups` whose markets all exist in this sport. Lists of matches show one
 * column of odds for each market of the group.
 */
const groupOf = (sportId: number) =>
  groups.findIndex((names) => marketsOfColumns(names).every((id) => rulesOf(sportId).marketIds.includes(id)));

export const hotProbabilitiesGroups: HotProbabilitiesGroupRecord[] = groups.map((markets, index) => ({
  id: index + 1,
  markets: [...markets],
  sports: sportIds
    .filter((sportId) => groupOf(sportId) === index)
    .map((sportId) => ({ sportId, mobile: true, desktop: true })),
}));
