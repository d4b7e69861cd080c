import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { selectAccountId } from '@/account/provider/selectors';
import {
  type RootState,
  useAppDispatch,
  useAppSelector,
  useInjectReducer,
  useInjectSaga,
} from '@/core/store';
import { readSettingsCookie } from './settings-cookie';
import {
  settingsProviderActions as actions,
  DEFAULT_SETTINGS,
  reducer,
  sliceKey,
  type UserSettings,
} from './slice';
import { settingsProviderSaga } from './workflow';

/** A guest's settings are those of this device; a user's come from the server. */
export const useGetUserSettingsData = () => {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectAccountId);
  useEffect(() => {
    if (!accountId) dispatch(actions.getSettingsDataSuccess(readSettingsCookie() ?? DEFAULT_SETTINGS));
  }, [dispatch, accountId]);
};

export const useSettingsProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: settingsProviderSaga });
  useGetUserSettingsData();
};

/** Keeps a choice where it belongs: at the server for a user, on the device for a guest. */
export const useSetUserSetting = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const onSetUserSetting = useCallback(
    (settings: UserSettings) => {
      const { setSettingsData, setSettingsDataSuccess } = actions;
      dispatch((selectAccountId(getState()) ? setSettingsData : setSettingsDataSuccess)(settings));
    },
    [dispatch, getState],
  );
  return { onSetUserSetting };
};
