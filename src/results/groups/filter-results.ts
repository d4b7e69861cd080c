import type { CompletionStatus } from '@/core/wire';
import type { GroupedResults, ResultGroups } from './grouping';

/** Returns only the results of matches with this status: live or ended. Leaves out tournaments without such matches. */
export const filterResults = (groups: ResultGroups, status: CompletionStatus): ResultGroups =>
  Object.fromEntries(
    Object.values(groups).flatMap(({ tournament, events = [] }) => {
      const left = events.filter(({ completionStatus }) => completionStatus === status);
      return left.length > 0 ? [[tournament.id, { tournament: { ...tournament }, events: left }]] : [];
    }),
  );

export const filterAllResults = (bySport: GroupedResults, status: CompletionStatus): GroupedResults =>
  Object.fromEntries(
    Object.entries(bySport).flatMap(([sportId, groups]) => {
      const left = filterResults(groups, status);
      return Object.keys(left).length > 0 ? [[sportId, left]] : [];
    }),
  );
