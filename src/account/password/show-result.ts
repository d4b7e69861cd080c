import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useInjectSaga } from '@/core/store';
import { put, select, take, takeLatest } from '@/core/store/effects';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { selectChangePassword } from '../provider/selectors';
import { accountProviderActions as actions } from '../provider/slice';

const UNCLEAR = 'password may have been changed';

const reportResult = (success: boolean) =>
  void container.get(IAppMetricaServiceTid).reportEvent(EAPP_METRICA_EVENTS.CHANGED_PASSWORD, { success });

const isFormOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.ChangePassword;

const showMessage = (type: 'SUCCESS' | 'ERROR', text: TextKey) => {
  const title = container.get(ILocalizationServiceTid).get(text);
  container.get(IToastNotificationStoreTid).addNotification({ type, title });
};

const showSuccess = () => {
  if (isFormOpen()) container.get(INavigationServiceTid).goBack();
  showMessage('SUCCESS', 'password updated successfully');
  reportResult(true);
};

function* showResult() {
  const { fetchChangePasswordSuccess, fetchChangePasswordError, resetUser } = actions;
  const end = yield* take([fetchChangePasswordSuccess, fetchChangePasswordError, resetUser]);
  if (fetchChangePasswordSuccess.match(end)) {
    showSuccess();
    yield put(fetchChangePasswordSuccess(false));
  }
  if (fetchChangePasswordError.match(end)) {
    const { errors } = yield* select(selectChangePassword);
    const [error] = errors;
    // If the form for a new password is still open, it shows the error itself.
    if (error?.text && !isFormOpen()) showMessage('ERROR', error.text);
    if (error && error.text !== UNCLEAR) reportResult(false);
  }
}

export function* passwordResultSaga() {
  yield takeLatest(actions.fetchChangePassword, showResult);
}

/** Shows whether a password change has succeeded, even if the user has left the form by then. */
export const usePasswordResult = () => useInjectSaga({ key: 'passwordResult', saga: passwordResultSaga });
