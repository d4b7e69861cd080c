import { useEffect } from 'react';
import { storageProviderActions } from '@/core/storage';
import { useAppDispatch } from '@/core/store';

/**
 * Copies the user's access token and refresh token from the device's storage to the Redux store, before the first
 * request needs them.
 */
export const useSetStorage = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(storageProviderActions.setStorage()), [dispatch]);
};
