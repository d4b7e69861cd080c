import { put } from 'redux-saga/effects';
import type { ErrorPayload } from '@/api/errors';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { balanceProviderActions as actions } from '../state/slice';
import { EWithdrawalProblem } from '../state/vocabulary';

/** The page of the code tells why it was refused. Who has left it hears at least that no money is on its way. */
export function* tellFailure(failure: ErrorPayload) {
  yield put(actions.createWithdrawalError(failure));
  const { currentRoute } = container.get(INavigationServiceTid);
  const isToldThere = currentRoute?.name === CommonScreenName.OtpCode;
  if (isToldThere && failure.code !== EWithdrawalProblem.NotMade) return;
  const title = container.get(ILocalizationServiceTid).get('withdrawal not made');
  container.get(IToastNotificationStoreTid).addNotification({ type: 'ERROR', iconName: 'Alert', title });
}
