import type { Division, Fixture } from '../calendar/calendar';

/**
 * Returns groups of matches, by id. No bet may combine matches of the same group, because their results depend on each
 * other.
 */
export function dependentGroups(fixtures: readonly Fixture[]): number[][] {
  const groups = new Map<Division, Set<number>>();
  for (const { id, division } of fixtures) {
    if (division.dependent) groups.set(division, (groups.get(division) ?? new Set()).add(id));
  }
  return [...groups.values()].filter(({ size }) => size > 1).map((ids) => [...ids]);
}
