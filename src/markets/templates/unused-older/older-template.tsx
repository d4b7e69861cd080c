import { useMemo } from 'react';
import type { CategoryMarketInfo } from '@/api/models/markets';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import type { EventProbabilityOutcome } from '@/sports-data/vocabulary/outcome-types';
import type { ColumnKind, Row, TemplateProps } from '../../vocabulary/template-types';
import { groupedBy } from '../OddsTableGroupNew';
import { nameOf } from '../rows/cells';
import { filterProbabilities, getOlderProbabilitiesGroup } from './older-combinations';

interface OlderTemplateProps extends TemplateProps<CategoryMarketInfo> {
  renderName?: (outcome: EventProbabilityOutcome) => string;
}

/**
 * @kept Not used by this app. Written for servers that send markets in the older format "market categories". Arranges
 * outcomes in rows.
 */
export type LayOut = (outcomes: EventProbabilityOutcome[], getText: (key: TextKey) => string) => Row[];

const OddsTableGroup = groupedBy(getOlderProbabilitiesGroup);

/** Completes the name of an outcome: "Over" becomes "Over 2.5". */
const withFullName = (
  outcome: EventProbabilityOutcome,
  name: string,
  { appendedParameterTypes = [] }: CategoryMarketInfo,
): EventProbabilityOutcome => {
  const values = appendedParameterTypes.flatMap(
    (type) => outcome.parameters?.find((parameter) => parameter.type === type)?.value || [],
  );
  const outcomeTypeData = { ...outcome.outcomeTypeData, name: `${name} ${values.join(', ')}` };
  return { ...outcome, outcomeTypeData };
};

/**
 * Creates a component that shows the odds of a market, for servers that use the older format "market categories". With
 * this format, the app must complete the names of outcomes itself, such as "Over 2.5".
 */
export const olderTemplate =
  (columns: ColumnKind[], layOut: LayOut) =>
  ({ renderName = nameOf, ...props }: OlderTemplateProps) => {
    const { probabilities, categoryMarket } = props;
    const { get } = useInject(ILocalizationServiceTid);
    const outcomes = useMemo(
      () =>
        filterProbabilities(probabilities, categoryMarket).map((outcome) =>
          withFullName(outcome, renderName(outcome), categoryMarket),
        ),
      [probabilities, categoryMarket, renderName],
    );
    return (
      <OddsTableGroup
        columns={columns}
        transformProbabilities={(group) => layOut(group, get)}
        {...props}
        probabilities={outcomes}
      />
    );
  };
