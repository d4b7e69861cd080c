import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Event } from '@/api/models/events';
import { useAppSelector } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { EventStatus } from '@/core/wire';
import type { EMarketType } from '@/markets/odd-button/Market';
import { nameGroup } from '@/platform/named-group';
import { selectEventById, selectListOddsState } from '@/sports-data/events/selectors';
import { useProbs } from '@/sports-data/grouping/useProbs';
import { selectClientFilteredProbsMap, selectMainOutcomeTypes } from '@/sports-data/reference/selectors';
import { getMainOutcomeTypeId, type HotMarketCell } from '@/sports-data/vocabulary';
import { getEventTitle } from '@/sports-data/vocabulary/competitors';
import { MarketCard } from './MarketCard';

interface EventOddsProps {
  eventId: number;
  /** The outcomes whose odds the list shows for every event, such as W1, X and W2. */
  cells: readonly HotMarketCell[];
  type: EMarketType;
  style?: StyleProp<ViewStyle>;
}

const isEqualOdds = (previous?: Event, next?: Event) =>
  previous?.live === next?.live &&
  previous?.status === next?.status &&
  isEqual(previous?.competitors, next?.competitors) &&
  isEqual(previous?.probabilities?.markets, next?.probabilities?.markets);

/**
 * The odds of an event in a list. This component selects them itself, so that a changed odd doesn't re-render the rest
 * of the card.
 */
export const EventOdds = memo(({ eventId, cells, type, style }: EventOddsProps) => {
  const event = useAppSelector((state) => selectEventById(state, eventId), isEqualOdds);
  const isSuspended = useAppSelector((state) => selectListOddsState(state, eventId) === 'suspended');
  const sides = useAppSelector(selectClientFilteredProbsMap);
  const mainOutcomeTypes = useAppSelector(selectMainOutcomeTypes);
  const ids = cells.map(({ outcomeTypesName: [name] }) => getMainOutcomeTypeId(mainOutcomeTypes, name));
  // Only pass the markets that the list shows to `useProbs`, because it compares the odds of all totals and handicaps,
  // which takes time.
  const markets = event?.probabilities?.markets.filter(({ probabilities }) =>
    probabilities.some(({ outcomeTypeId }) => ids.includes(outcomeTypeId)),
  );
  const probs = useProbs({ probabilities: markets && { markets } }, sides);
  return (
    <View {...nameGroup(getEventTitle(event))} style={[styles.row, style]}>
      {event &&
        cells.map((cell, index) => (
          <MarketCard
            // biome-ignore lint/suspicious/noArrayIndexKey: buttons keep their position when their outcome changes
            key={index}
            cell={cell}
            probability={probs[ids[index] ?? '']}
            eventId={eventId}
            isLive={event.live}
            status={isSuspended ? EventStatus.Suspended : event.status}
            type={type}
          />
        ))}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4, pointerEvents: 'box-none' } });
