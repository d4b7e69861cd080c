import { put, takeEvery } from '@/core/store/effects';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { storageProviderActions } from './slice';
import { write } from './write';

const { setStorage, setInitialValues, setItem, removeItem, clear } = storageProviderActions;

function* setStorageSaga() {
  const store = getEncryptedStore();
  const storage = {
    accessToken: store.getString('accessToken'),
    refreshToken: store.getString('refreshToken'),
  };
  yield put(setInitialValues({ storage }));
}

/** Stores each change of the `storageProvider` slice, such as a new token, on the device. */
export function* nativeStorageProviderSaga() {
  yield takeEvery(setStorage, setStorageSaga);
  yield takeEvery(setItem, ({ payload: { key, value } }) =>
    write((store) => store.set(key, JSON.stringify(value))),
  );
  yield takeEvery(removeItem, ({ payload }) => write((store) => store.remove(payload.key)));
  yield takeEvery(clear, () => write((store) => store.clearAll()));
}
