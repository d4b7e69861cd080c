import type { Action } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { selectAccountBalance } from '@/account/provider/selectors';
import { accountProviderActions } from '@/account/provider/slice';
import type { BasketOutcome } from '@/api/models/basket';
import { bindSingle, container, IocProvider } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { INetworkServiceTid, NetworkService } from '@/core/services/network-service';
import { IMMKVStorageServiceTid } from '@/core/storage/mmkv-storage-service';
import { BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToastNotificationStoreTid, ToastNotificationStore } from '@/ui/overlays/toast';
import '@/ui/testing/render-in-kit';
import { SlipBackground } from '../SlipBackground';
import { selectBasketMakeBetStatus } from '../selectors/errors';
import { selectBasketOutcomes } from '../selectors/outcomes';
import { CouponSettingsService, ICouponSettingsServiceTid } from '../services/coupon-settings-service';
import { startSlip } from './slip-server';

const navigation = { currentRoute: { name: 'Main' } };
container.set(INavigationServiceTid, navigation as never);
bindSingle(INetworkServiceTid, NetworkService);
bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);

let dispatchToSlip: (action: Action) => void;
container.set(
  ICouponSettingsServiceTid,
  new CouponSettingsService(container.get(IMMKVStorageServiceTid), (action) => dispatchToSlip(action)),
);

const STEP = 100;

/**
 * Starts the app's bet slip with these outcomes, a signed-in user and a simulated server. Call `jest.useFakeTimers()`
 * first.
 */
export const runSlip = async (...outcomes: BasketOutcome[]) => {
  navigation.currentRoute = { name: 'Main' };
  const slip = startSlip(...outcomes);
  dispatchToSlip = slip.dispatch;
  const toasts = container.get(IToastNotificationStoreTid);
  while (toasts.notificationConfigs.length > 0) toasts.removeNotification();
  const onErrorSideEffect = jest.fn();
  const draw = (element: ReactElement) =>
    render(
      <Provider store={slip as never}>
        <IocProvider>{element}</IocProvider>
      </Provider>,
    );
  draw(<SlipBackground onErrorSideEffect={onErrorSideEffect} />);
  // Advances the time in steps, so that React effects run in between.
  const wait = async (milliseconds: number) => {
    for (let left = milliseconds; left > 0; left -= STEP) {
      await act(() => jest.advanceTimersByTimeAsync(Math.min(left, STEP)));
    }
  };
  act(() => void slip.dispatch(accountProviderActions.getDefaultAccount()));
  await wait(500);
  return {
    ...slip,
    draw,
    navigation,
    onErrorSideEffect,
    wait,
    dispatch: (...actions: Parameters<typeof slip.dispatch>[0][]) =>
      act(async () => {
        for (const action of actions) slip.dispatch(action);
      }),
    getMessages: () => toasts.notificationConfigs.map(({ title }) => title),
    toasts,
    ids: () => selectBasketOutcomes(slip.getState()).map(({ id }) => id),
  };
};

export type Slip = Awaited<ReturnType<typeof runSlip>>;

export const summarize = ({ getState, ids, getMessages, server }: Slip) => ({
  slip: ids(),
  balance: selectAccountBalance(getState()),
  messages: getMessages(),
  bets: server.bets.map(({ bet }) => bet),
  status: selectBasketMakeBetStatus(getState()),
});
