import { useEffect } from 'react';
import { storageProviderActions } from '@/core/storage';
import { useAppDispatch } from '@/core/store';

/** Has the stored tokens loaded, before any request that needs them. */
export const useSetStorage = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(storageProviderActions.setStorage()), [dispatch]);
};
