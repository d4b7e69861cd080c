import type { UnknownAction } from '@reduxjs/toolkit';
import { put, select, take, takeLatest } from 'redux-saga/effects';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useInjectSaga } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { selectChangePassword } from '../provider/selectors';
import { accountProviderActions as actions } from '../provider/slice';

const report = (success: boolean) =>
  void container.get(IAppMetricaServiceTid).reportEvent(EAPP_METRICA_EVENTS.CHANGED_PASSWORD, { success });

const celebrate = () => {
  const { currentRoute, goBack } = container.get(INavigationServiceTid);
  if (currentRoute?.name === CommonScreenName.ChangePassword) goBack();
  const title = container.get(ILocalizationServiceTid).get('password updated successfully');
  container.get(IToastNotificationStoreTid).addNotification({ type: 'SUCCESS', title });
  report(true);
};

function* tellOutcome() {
  const { fetchChangePasswordSuccess, fetchChangePasswordError, resetUser } = actions;
  const end: UnknownAction = yield take([fetchChangePasswordSuccess, fetchChangePasswordError, resetUser]);
  if (fetchChangePasswordSuccess.match(end)) {
    celebrate();
    yield put(fetchChangePasswordSuccess(false));
  }
  if (fetchChangePasswordError.match(end)) {
    // Without any the server wasn't reached.
    const { errors }: ReturnType<typeof selectChangePassword> = yield select(selectChangePassword);
    if (errors.length > 0) report(false);
  }
}

export function* passwordOutcomeSaga() {
  yield takeLatest(actions.fetchChangePassword, tellOutcome);
}

/** Tells what became of a password change, also to who has left its form. */
export const usePasswordOutcome = () => useInjectSaga({ key: 'passwordOutcome', saga: passwordOutcomeSaga });
