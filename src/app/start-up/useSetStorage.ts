import { useEffect } from 'react';
import { storageProviderActions } from '@/core/storage';
import { useAppDispatch } from '@/core/store';

/** Loads the stored tokens before the first request that needs them. */
export const useSetStorage = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(storageProviderActions.setStorage()), [dispatch]);
};
