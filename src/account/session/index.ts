import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { accountProviderActions as actions } from '@/account/provider/slice';
import { useInject } from '@/core/ioc';
import { useInjectSaga } from '@/core/store';
import { pauseBeforeRetry } from '@/core/store/app-return';
import { call, take, takeEvery, takeLatest } from '@/core/store/effects';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { watchOtherTabs } from '@/platform/encrypted-store';
import { type IToastNotificationConfig, IToastNotificationStoreTid } from '@/ui/overlays/toast';
import { IAuthServiceTid } from './auth-service';
import { renewalFailed, sessionEnded } from './session-events';

/** Pauses between attempts to renew the tokens. They are short enough for several attempts before the tokens expire. */
const RETRY_PAUSES_MS = { minInterval: 1000, maxInterval: 15_000 };

/** A log-in or log-out in another tab changes several stored values within this time. Read them only afterwards. */
const TAB_CHANGE_DURATION_MS = 100;

const watchSessionOfOtherTabs = (follow: (change: { isRemoved: boolean }) => void) => {
  let hasRemoved = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const reportChange = () => {
    timer = undefined;
    follow({ isRemoved: hasRemoved });
    hasRemoved = false;
  };
  const unwatch = watchOtherTabs(({ key = 'refreshToken', isRemoved }) => {
    if (key !== 'refreshToken' && key !== 'accessToken') return;
    // If the user logs in with another tab, that tab first removes the old token and then stores a new one. Remember
    // the removal, because the new token may belong to another user.
    hasRemoved ||= isRemoved;
    timer ??= setTimeout(reportChange, TAB_CHANGE_DURATION_MS);
  });
  return () => {
    unwatch();
    clearTimeout(timer);
  };
};

/** Keeps the user signed in as long as the server allows it, and applies log-ins and log-outs of other tabs. */
export const useSession = () => {
  const { renewForRefusedUser, retryRenewal, followOtherTab } = useInject(IAuthServiceTid);
  const { addNotification, takeBack } = useInject(IToastNotificationStoreTid);
  const { get } = useInject(ILocalizationServiceTid);

  useInjectSaga({
    key: 'session',
    *saga() {
      yield takeEvery([actions.getUserError, actions.getDefaultAccountError], ({ payload }) => {
        void renewForRefusedUser(payload);
      });
      yield takeLatest(renewalFailed, function* ({ payload }) {
        yield* pauseBeforeRetry(payload.failures, RETRY_PAUSES_MS);
        yield call(retryRenewal);
      });
      yield takeEvery(sessionEnded, function* () {
        const message: IToastNotificationConfig = {
          type: 'WARNING',
          iconName: 'Close',
          title: get('session ended'),
          subtitle: get('log in again'),
        };
        addNotification(message);
        // In a hidden tab, the message waits for the user. Remove it if the user logs in again with another tab first.
        yield take((action: Action) => actions.getUserSuccess.match(action) && !!action.payload.user);
        takeBack(message);
      });
    },
  });

  useEffect(() => watchSessionOfOtherTabs(followOtherTab), [followOtherTab]);
};
