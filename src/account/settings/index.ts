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

/** Loads the stored settings of a guest. The settings of a signed-in user come from the server. */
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

/** Returns a function that stores settings: on the server for users, on the device for guests. */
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
