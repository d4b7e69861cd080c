import { useEffect } from 'react';
import { accountProviderActions as actions } from '@/account/provider/slice';
import { useInject } from '@/core/ioc';
import { useInjectSaga } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/came-back';
import { call, takeEvery, takeLatest } from '@/core/store/effects';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { watchOtherTabs } from '@/platform/encrypted-store';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { IAuthServiceTid } from './auth-service';
import { renewalFailed, sessionEnded } from './session-events';

/** Several of them fit between the time for a renewal and the end of the tokens. */
const PAUSES = { minInterval: 1000, maxInterval: 15_000 };

/** Another tab removes and stores several things in a row. What it had before must not be read, and kept here. */
const TIME_TO_SETTLE = 100;

const watchSessionElsewhere = (follow: (change: { isRemoved: boolean }) => void) => {
  let hasRemoved = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const settle = () => {
    timer = undefined;
    follow({ isRemoved: hasRemoved });
    hasRemoved = false;
  };
  const unwatch = watchOtherTabs(({ key = 'refreshToken', isRemoved }) => {
    if (key !== 'refreshToken' && key !== 'accessToken') return;
    // A log-in removes the old token, too, before it stores the new one.
    hasRemoved ||= isRemoved;
    timer ??= setTimeout(settle, TIME_TO_SETTLE);
  });
  return () => {
    unwatch();
    clearTimeout(timer);
  };
};

/** Keeps the user signed in for as long as the server lets him, in all tabs alike. */
export const useSession = () => {
  const { renewForRefusedUser, renewAgain, followOtherTab } = useInject(IAuthServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const { get } = useInject(ILocalizationServiceTid);

  useInjectSaga({
    key: 'session',
    *saga() {
      yield takeEvery([actions.getUserError, actions.getDefaultAccountError], ({ payload }) => {
        void renewForRefusedUser(payload);
      });
      yield takeLatest(renewalFailed, function* ({ payload }) {
        yield* pauseBeforeRetry(payload.failures, PAUSES);
        yield call(renewAgain);
      });
      yield takeEvery(sessionEnded, () => {
        addNotification({
          type: 'WARNING',
          iconName: 'Close',
          title: get('session ended'),
          subtitle: get('log in again'),
        });
      });
    },
  });

  useEffect(() => watchSessionElsewhere(followOtherTab), [followOtherTab]);
};
