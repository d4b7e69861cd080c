import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';

/** Lets the services read what the user chose in earlier runs, once the store of it is open. */
export const useInitLocalData = () => {
  const { storage } = useInject(IMMKVStorageServiceTid);
  const theme = useInject(ISubThemeServiceTid);
  useEffect(() => {
    if (storage) theme.init();
  }, [storage, theme]);
};
