import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import type { VirtualGameVendor } from '@/core/wire';
import { initialState } from './slice';

/** @kept Not used by this app, but by other apps that share this code and hide the games of unavailable vendors. */
export const selectGameVendorSettingsFetchItems = (state: RootState) =>
  state.gameVendorSettings?.fetchItems ?? initialState.fetchItems;

export const selectGameVendorSettings = (state: RootState) =>
  state.gameVendorSettings?.gameVendorSettings ?? initialState.gameVendorSettings;

export const _selectGameVendorSettingsStatus = createSelector(
  [
    (state: RootState) => selectGameVendorSettingsFetchItems(state).loading,
    (state: RootState, vendor: VirtualGameVendor) => selectGameVendorSettings(state)[vendor],
  ],
  (loading, enabled) => ({ loading, enabled }),
);

export const selectGameVendorSettingsStatus = (vendor: VirtualGameVendor) => (state: RootState) =>
  _selectGameVendorSettingsStatus(state, vendor);

export {
  selectGameVendorSettings as getGameVendorSettings,
  selectGameVendorSettingsFetchItems as getGameVendorSettingsFetchItems,
};
