import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { View } from 'react-native';
import type { Event } from '@/api/models/events';
import { isEqual } from '@/core/utils/is-equal';
import { EventStatus, HotProbabilityMarketType } from '@/core/wire';
import { useProbs } from '@/sports-data/grouping/useProbs';
import { getMainOutcomeProbability, getProbabilityParameterValue } from '@/sports-data/vocabulary';
import { useTokenSubTheme } from '@/ui/theme';
import type { Cell, ColumnSet } from './column-set';
import { EventInfoCell } from './EventInfoCell';
import { LineBadge } from './LineBadge';
import { ProbabilityCell } from './ProbabilityCell';
import { ProbabilityCellsLoader } from './ProbabilityCellsLoader';
import { getStyleTable } from './styles';

interface TableBetsRowProps {
  event: Event;
  currentOutcomeTab: HotProbabilityMarketType;
  tableBetsRowData: ColumnSet<Cell>;
  /** Outcome type ids by the code of their main outcome, such as W1. */
  mainOutcomeTypes: Record<string, number>;
  onPressCell: (eventId: number, isLive: boolean) => void;
  /** Adds a column with the number to which the bets "Over" and "Under" refer, such as 2.5 goals. */
  isProbabilityOfTotal?: boolean;
}

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. One event, with a
 * column for each odd.
 */
export const TableBetsRow = memo(
  observer(
    ({
      event,
      currentOutcomeTab,
      tableBetsRowData: { values, columnWidth },
      mainOutcomeTypes,
      onPressCell,
      isProbabilityOfTotal = false,
    }: TableBetsRowProps) => {
      const styles = getStyleTable(useTokenSubTheme());
      const probs = useProbs(event);
      const total = getMainOutcomeProbability({ probs, mainOutcomeTypes, mainOutcomeType: 'TO' });
      const totalLine = isProbabilityOfTotal && total && getProbabilityParameterValue(total)?.value;
      return (
        <View style={styles.row}>
          <EventInfoCell event={event} onPress={() => onPressCell(event.id, event.live)} />
          <ProbabilityCellsLoader isDisplay={event.status === EventStatus.Suspended}>
            {isProbabilityOfTotal && (
              <View style={[styles.cell, { width: columnWidth }]}>
                {!!totalLine && <LineBadge line={totalLine} />}
              </View>
            )}
            {values.map((data) => (
              <ProbabilityCell
                key={data.probabilityProp}
                data={data}
                // Don't repeat the value of a total in each cell if it has a column of its own.
                withParam={!(totalLine && currentOutcomeTab === HotProbabilityMarketType.Total)}
                width={columnWidth}
                probs={probs}
                mainOutcomeTypes={mainOutcomeTypes}
                eventId={event.id}
                isLive={event.live}
              />
            ))}
          </ProbabilityCellsLoader>
        </View>
      );
    },
  ),
  isEqual,
);
