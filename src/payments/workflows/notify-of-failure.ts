import type { ErrorPayload } from '@/api/errors';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { put } from '@/core/store/effects';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { balanceProviderActions as actions } from '../state/slice';
import { EWithdrawalProblem } from '../state/vocabulary';

const WORDS = {
  refused: { title: 'withdrawal not made' },
  /** Shown if neither the response nor the server's list of withdrawals shows whether the withdrawal was made. */
  unseen: { title: 'withdrawal not seen', subtitle: 'desc_withdrawal not seen' },
} as const;

/**
 * Stores why a withdrawal failed. Shows a message on all screens except the page for the SMS code, which explains most
 * failures itself.
 */
export function* notifyOfFailure(failure: ErrorPayload, as: keyof typeof WORDS = 'refused') {
  yield put(actions.createWithdrawalError(failure));
  const { currentRoute } = container.get(INavigationServiceTid);
  const isShownOnPage = currentRoute?.name === CommonScreenName.OtpCode;
  if (isShownOnPage && failure.code !== EWithdrawalProblem.NotMade) return;
  const { get } = container.get(ILocalizationServiceTid);
  const { title, subtitle }: { title: TextKey; subtitle?: TextKey } = WORDS[as];
  container.get(IToastNotificationStoreTid).addNotification({
    type: 'ERROR',
    iconName: 'Alert',
    title: get(title),
    subtitle: subtitle && get(subtitle),
  });
}
