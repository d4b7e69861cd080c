import { HotProbabilityMarketType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { type MainOutcomeCode, type MainOutcomeTypeKey, MainOutcomeTypes } from './main-outcome-types';

/** One of the outcomes that event lists show for every event. */
export interface HotMarketCell {
  outcomeTypesName: [MainOutcomeTypeKey];
  mainOutcomeType: MainOutcomeCode;
  /** The arguments of `LocalizationService.get`. */
  title: [key: TextKey, values?: { num: number }];
  withParam?: true;
  isDoubleCell?: true;
}

const cell = (key: MainOutcomeTypeKey, title: TextKey): HotMarketCell => ({
  outcomeTypesName: [key],
  mainOutcomeType: MainOutcomeTypes[key],
  title: [title],
});

const handicapCell = (key: MainOutcomeTypeKey, title: TextKey, num: number): HotMarketCell => ({
  ...cell(key, title),
  title: [title, { num }],
  withParam: true,
  isDoubleCell: true,
});

/**
 * The outcomes that event lists show for each market. The panel for sharing an event shows the markets in the same
 * order.
 */
export const HOT_PROBS_MARKETS_OUTCOMES_MAP: Record<HotProbabilityMarketType, HotMarketCell[]> = {
  [HotProbabilityMarketType.MatchWinnerX3]: [cell('W1', 'w1'), cell('WX', 'X'), cell('W2', 'w2')],
  [HotProbabilityMarketType.MatchWinnerX2]: [cell('W1_X2', 'w1'), cell('W2_X2', 'w2')],
  [HotProbabilityMarketType.DoubleChance]: [cell('W1X', '1X'), cell('W12', '12'), cell('WX2', 'X2')],
  [HotProbabilityMarketType.Handicap]: [
    handicapCell('HC1', 'handicap', 1),
    handicapCell('HC2', 'handicap', 2),
  ],
  [HotProbabilityMarketType.Total]: [cell('TO', 'total over'), cell('TU', 'total under')],
  [HotProbabilityMarketType.HandicapWithOt]: [
    handicapCell('HC1O', 'handicap overtime', 1),
    handicapCell('HC2O', 'handicap overtime', 2),
  ],
  [HotProbabilityMarketType.TotalWithOt]: [cell('TOO', 'total over'), cell('TUO', 'total under')],
  [HotProbabilityMarketType.MatchWinnerX2WithOt]: [],
  [HotProbabilityMarketType.Unknown]: [],
};

const codesOf = (market: HotProbabilityMarketType) =>
  HOT_PROBS_MARKETS_OUTCOMES_MAP[market].map(({ mainOutcomeType }) => mainOutcomeType);

/**
 * The outcome codes of both sides of each handicap and total, such as over and under. These markets have several
 * values, such as 1.5 and 2.5, but event lists show only one.
 */
export const CLIENT_FILTERED_PROBS_MAP = {
  HANDICAP: codesOf(HotProbabilityMarketType.Handicap),
  HANDICAP_WITH_OT: codesOf(HotProbabilityMarketType.HandicapWithOt),
  TOTAL: codesOf(HotProbabilityMarketType.Total),
  TOTAL_WITH_OT: codesOf(HotProbabilityMarketType.TotalWithOt),
};
