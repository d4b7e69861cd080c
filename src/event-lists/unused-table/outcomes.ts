import type { Event } from '@/api/models/events';
import type { OutcomeType } from '@/api/models/markets';
import type { OutcomeParameter } from '@/api/models/odds';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { ParameterType } from '@/core/wire';
import { getCompetitorsView, getParametersView } from '@/sports-data/outcomes/name-templates/views';
import { getEventHomeAwayCompetitors } from '@/sports-data/vocabulary/competitors';

interface Outcome {
  outcomeTypeData: Pick<OutcomeType, 'name' | 'shortName'>;
  parameters?: OutcomeParameter[];
}

const { HomeScore, AwayScore, Value, GoalsRange } = ParameterType;

/**
 * @kept Not used by this app, but by other apps that share this code and show an outcome without its market. Returns
 * names such as "Total over 2.5" or "2:1".
 */
export const getFullOutcomeName = (
  { outcomeTypeData, parameters }: Outcome,
  event: Pick<Event, 'competitors' | 'homeCompetitorIds'>,
  isShort = false,
  formatValue = (value: string) => value,
): string => {
  const values = getParametersView(parameters);
  if (HomeScore in values && AwayScore in values) return `${values[HomeScore]}:${values[AwayScore]}`;

  const { competitor1, competitor2 } = getCompetitorsView(getEventHomeAwayCompetitors(event));
  const name = isShort
    ? (outcomeTypeData.shortName ?? '')
    : outcomeTypeData.name
        .replace('{$competitor1}', () => competitor1)
        .replace('{$competitor2}', () => competitor2);
  if (Value in values) return `${name} ${formatValue(values[Value] ?? '')}`;
  return values[GoalsRange] ?? name;
};

/**
 * @kept Not used by this app, but by other apps that share this code and show the maximum stakes of outcomes. Converts
 * them from hundredths to whole currency units.
 */
export const getCorrectMaxBetAmount = <Item extends { maxBet: number }>(items: readonly Item[]): Item[] =>
  items.map((item) => ({ ...item, maxBet: adjustAmountForFrontend(item.maxBet) }));
