import { BetStatus, BetType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { EMainTabBetStatus } from '../data/vocabulary';

export const MAIN_BET_STATUS_TABS = [
  { label: 'current', value: EMainTabBetStatus.Current },
  { label: 'history', value: EMainTabBetStatus.Computed },
] as const satisfies { label: TextKey; value: EMainTabBetStatus }[];

/** Filters for settled bets, by result. */
export const SECTION_SELECT_OPTIONS = [
  { translationLabel: 'all', id: BetStatus.Computed },
  { translationLabel: 'won filter', id: BetStatus.Won },
  { translationLabel: 'lost filter', id: BetStatus.Lost },
  { translationLabel: 'returned filter', id: BetStatus.Returned },
] as const satisfies { translationLabel: TextKey; id: BetStatus }[];

export const betTypeNames = {
  [BetType.Ordinar]: 'ordinar',
  [BetType.Express]: 'express',
  [BetType.System]: 'system',
} as const satisfies Record<BetType, TextKey>;

export const HISTORY_BET_TIME = 'HH:mm';
export const HISTORY_BET_DATE = 'D MMMM, dddd';
