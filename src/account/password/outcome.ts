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

const report = (success: boolean) =>
  void container.get(IAppMetricaServiceTid).reportEvent(EAPP_METRICA_EVENTS.CHANGED_PASSWORD, { success });

const isFormOpen = () =>
  container.get(INavigationServiceTid).currentRoute?.name === CommonScreenName.ChangePassword;

const tell = (type: 'SUCCESS' | 'ERROR', text: TextKey) => {
  const title = container.get(ILocalizationServiceTid).get(text);
  container.get(IToastNotificationStoreTid).addNotification({ type, title });
};

const celebrate = () => {
  if (isFormOpen()) container.get(INavigationServiceTid).goBack();
  tell('SUCCESS', 'password updated successfully');
  report(true);
};

function* tellOutcome() {
  const { fetchChangePasswordSuccess, fetchChangePasswordError, resetUser } = actions;
  const end = yield* take([fetchChangePasswordSuccess, fetchChangePasswordError, resetUser]);
  if (fetchChangePasswordSuccess.match(end)) {
    celebrate();
    yield put(fetchChangePasswordSuccess(false));
  }
  if (fetchChangePasswordError.match(end)) {
    const { errors } = yield* select(selectChangePassword);
    const [error] = errors;
    // The form says it by itself.
    if (error?.text && !isFormOpen()) tell('ERROR', error.text);
    if (error && error.text !== UNCLEAR) report(false);
  }
}

export function* passwordOutcomeSaga() {
  yield takeLatest(actions.fetchChangePassword, tellOutcome);
}

/** Tells what became of a password change, also to who has left its form. */
export const usePasswordOutcome = () => useInjectSaga({ key: 'passwordOutcome', saga: passwordOutcomeSaga });
