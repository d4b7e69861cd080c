import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import type { VirtualGameVendor } from '@/core/wire';
import { selectGameVendorSettingsStatus } from './selectors';
import { gameVendorSettingsProviderActions, reducer, sliceKey } from './slice';
import { gameVendorSettingsProviderSaga } from './workflow';

/** @kept Asks once which vendors' games can be had. */
export const useGameVendorSettingsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: gameVendorSettingsProviderSaga });
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(gameVendorSettingsProviderActions.fetchGameVendorSettings()), [dispatch]);
};

/** Whether the vendor's games can be had. While that is asked for they can; of an unlisted vendor nothing is known. */
export const useGameVendorSettings = (vendor: VirtualGameVendor) => {
  const { loading, enabled } = useAppSelector(selectGameVendorSettingsStatus(vendor));
  return loading || enabled;
};
