import { observer } from 'mobx-react-lite';
import { type ComponentProps, type ReactElement, useMemo } from 'react';
import { toIdsArray, useAppSelector } from '@/core/store';
import { FailedComponent } from '@/ui/blocks';
import { EmptyLineComponent } from '../list/EmptyLineComponent';
import { useFocusFetchSportsCounters } from '../live/polling';
import { selectEmptyMenuReason, useSportsOfMenu } from '../live/sports-counters';
import { SportPages } from './SportPages';

interface SportTabsProps extends Omit<ComponentProps<typeof SportPages>, 'sportIds'> {
  menu: 'live' | 'line';
  /** Shown until the sports have loaded. */
  placeholder: ReactElement;
  /** Removes the filters. Called when the user presses "Reset" below the message that no events match them. */
  reset?: () => void;
}

/** A page for each sport that has live or upcoming events, or a message why there are none. */
export const SportTabs = observer(({ menu, placeholder, reset, ...pages }: SportTabsProps) => {
  useFocusFetchSportsCounters(menu);
  const sports = useSportsOfMenu(menu);
  const sportIds = useMemo(() => toIdsArray(sports), [sports]);
  const emptyReason = useAppSelector((state) => selectEmptyMenuReason(state, menu));

  if (sportIds.length > 0) return <SportPages {...pages} sportIds={sportIds} />;
  if (emptyReason === 'loading') return placeholder;
  return emptyReason === 'failed' ? <FailedComponent /> : <EmptyLineComponent reset={reset} />;
});
