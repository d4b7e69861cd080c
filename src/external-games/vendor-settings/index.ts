import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, useInjectReducer, useInjectSaga } from '@/core/store';
import type { VirtualGameVendor } from '@/core/wire';
import { selectGameVendorSettingsStatus } from './selectors';
import { gameVendorSettingsProviderActions, reducer, sliceKey } from './slice';
import { gameVendorSettingsProviderSaga } from './workflow';

/**
 * @kept Not used by this app, but by other apps that share this code and hide the games of unavailable vendors.
 * Requests the list of available vendors.
 */
export const useGameVendorSettingsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: gameVendorSettingsProviderSaga });
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(gameVendorSettingsProviderActions.fetchGameVendorSettings()), [dispatch]);
};

/**
 * Returns true if the vendor's games are available, and while the list of vendors is loading. Returns undefined if that
 * list doesn't contain the vendor.
 */
export const useGameVendorSettings = (vendor: VirtualGameVendor) => {
  const { loading, enabled } = useAppSelector(selectGameVendorSettingsStatus(vendor));
  return loading || enabled;
};
