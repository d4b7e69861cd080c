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
 * Returns whether the vendor's games are available. Returns true while the list of vendors is loading, and undefined if
 * the list doesn't contain the vendor.
 */
export const useGameVendorSettings = (vendor: VirtualGameVendor) => {
  const { loading, enabled } = useAppSelector(selectGameVendorSettingsStatus(vendor));
  return loading || enabled;
};
