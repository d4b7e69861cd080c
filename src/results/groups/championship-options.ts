import { CompletionStatus } from '@/core/wire';
import type { ResultGroup } from './grouping';

export interface ChampionshipOption {
  /** The id of a championship, which the server calls a tournament. Undefined means all championships. */
  value?: string;
  label: string;
  isLive: boolean;
}

export const toChampionshipOptions = (groups: readonly ResultGroup[]): ChampionshipOption[] =>
  groups.map(({ tournament, events }) => ({
    value: String(tournament.id),
    label: tournament.name,
    isLive: events.some(({ completionStatus }) => completionStatus === CompletionStatus.Live),
  }));
