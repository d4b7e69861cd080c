import { memo, useMemo } from 'react';
import { useAppSelector } from '@/core/store';
import { TemplatedOutcome } from '@/markets/templates/TemplatedOutcome';
import { makeMarketOutcomesSelector } from '@/sports-data/outcomes/selectors';
import type { EventSides } from '@/sports-data/vocabulary/outcome-types';
import type { MarketRow } from './rows';

interface MarketOutcomesProps extends Omit<MarketRow, 'kind' | 'isLast'> {
  eventId: number;
  isLiveEvent: boolean;
  sides: EventSides;
}

export const MarketOutcomes = memo(({ eventId, market, sides, ...props }: MarketOutcomesProps) => {
  const selectOutcomes = useMemo(makeMarketOutcomesSelector, []);
  const outcomes = useAppSelector((state) => selectOutcomes(state, eventId, market.id));
  return (
    <TemplatedOutcome
      {...props}
      {...sides}
      eventId={eventId}
      categoryMarketInfo={market}
      outcomes={outcomes}
    />
  );
});
