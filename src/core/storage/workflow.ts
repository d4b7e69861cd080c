import { put, takeEvery } from '@/core/store/effects';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { storageProviderActions } from './slice';
import { write } from './write';

const { setStorage, setInitialValues, setItem, removeItem, clear } = storageProviderActions;

/**
 * Returns undefined if a locked iPhone refuses access to the stored data. An error would end the whole workflow, and a
 * log-out would then no longer delete the tokens from the device.
 */
const openStore = () => {
  try {
    return getEncryptedStore();
  } catch {
    return undefined;
  }
};

function* setStorageSaga() {
  const store = openStore();
  // Other code needs the stored data, too. So the app shows its error page, whose button starts this function again.
  if (!store) return;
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
