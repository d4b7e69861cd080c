import { useState } from 'react';
import { useAppSelector } from '@/core/store';
import { DOUBLE_TAP_MS } from '@/ui/touchable/double-tap';
import { PressShield } from '@/ui/touchable/PressShield';
import { selectBasketOutcomesMapSortedIds, selectSlip } from '../selectors/slip';

/** Returns a number that changes whenever the user has added or removed outcomes on another device. */
const useRemoteChanges = () => {
  // The server may list the same outcomes in another order.
  const ids = useAppSelector((state) => [...selectBasketOutcomesMapSortedIds(state)].sort().join());
  // This number only counts changes that the user has made on this device.
  const changes = useAppSelector((state) => selectSlip(state).changes);
  const [last, setLast] = useState({ ids, changes, remoteChanges: 0 });
  if (ids === last.ids && changes === last.changes) return last.remoteChanges;
  const remoteChanges = last.remoteChanges + (changes === last.changes ? 1 : 0);
  setLast({ ids, changes, remoteChanges });
  return remoteChanges;
};

/**
 * Ignores presses on the "Place bet" button for a moment after the user has changed the bet slip on another device.
 * Otherwise, a press at this moment would place another bet than the one that the user has seen.
 */
export const ChangedSlipShield = () => (
  <PressShield key={useRemoteChanges()} duration={DOUBLE_TAP_MS} ignoresKeys />
);
