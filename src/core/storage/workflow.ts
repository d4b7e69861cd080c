import { put, takeEvery } from 'redux-saga/effects';
import { eventMonitoring } from '@/core/monitoring';
import { getEncryptedStore } from '@/platform/encrypted-store';
import { storageProviderActions } from './slice';

const { setStorage, setInitialValues, setItem, removeItem, clear } = storageProviderActions;

function* setStorageSaga() {
  const store = getEncryptedStore();
  const storage = {
    accessToken: store.getString('accessToken'),
    refreshToken: store.getString('refreshToken'),
    coefficientStatusOnChanged: store.getString('coefficientStatusOnChanged'),
  };
  yield put(setInitialValues({ storage }));
}

/** A refused write, on a full device say, must not end the workflow: until a restart the slice has the value. */
const write = (change: (store: ReturnType<typeof getEncryptedStore>) => void) => {
  try {
    change(getEncryptedStore());
  } catch {
    eventMonitoring.reportLogError('The encrypted store refused a write');
  }
};

/** Repeats on the device what happens to the slice. */
export function* nativeStorageProviderSaga() {
  yield takeEvery(setStorage, setStorageSaga);
  yield takeEvery(setItem, ({ payload: { key, value } }) =>
    write((store) => store.set(key, JSON.stringify(value))),
  );
  yield takeEvery(removeItem, ({ payload }) => write((store) => store.remove(payload.key)));
  yield takeEvery(clear, () => write((store) => store.clearAll()));
}
