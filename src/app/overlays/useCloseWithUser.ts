import { useEffect } from 'react';
import { selectDepartures } from '@/account/provider/selectors';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useAppSelector } from '@/core/store';
import { useCloseOverlays } from './useCloseOverlays';

/** What a user has open over the screens isn't for the next one. */
export const useCloseWithUser = () => {
  const departures = useAppSelector(selectDepartures);
  const closeOverlays = useEffectEvent(useCloseOverlays());
  useEffect(() => {
    if (departures > 0) closeOverlays();
  }, [departures, closeOverlays]);
};
