import { useInjectReducer, useInjectSaga } from '@/core/store';
import { storageProviderReducer } from './slice';
import { nativeStorageProviderSaga } from './workflow';

export { selectAccessToken, selectRefreshToken, selectStorage, storageProviderActions } from './slice';

export const useNativeStorageProvider = () => {
  useInjectReducer({ key: 'storageProvider', reducer: storageProviderReducer });
  useInjectSaga({ key: 'nativeStorageProvider', saga: nativeStorageProviderSaga });
};
