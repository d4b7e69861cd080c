import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { formatAmount } from '@/core/amounts/format';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { INetworkServiceTid } from '@/core/services/network-service';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { selectCurrencyMinBet, useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import {
  selectBasketMakeBetStatus,
  selectIsBetUnanswered,
  selectNextToast,
  selectSubmittedBet,
} from '../selectors/errors';
import { selectSlip } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { EMakeBetStatus } from '../vocabulary/bet-types';
import { BASKET_ERROR_NOTIFICATION_PARAMS } from '../vocabulary/error-toasts';
import { tellOffline } from './tell-offline';
import { tellPlaced } from './tell-whether-placed';

/**
 * Tells what became of each bet, wherever the user is by then. It runs once, for as long as the app does, in an
 * `observer` that draws nothing.
 */
export const useBasketNotification = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { get } = useInject(ILocalizationServiceTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const isOffline = useInject(INetworkServiceTid).isConnected === false;
  const currency = useGetCurrencyIcon() ?? '';
  const minBet = useAppSelector(selectCurrencyMinBet);
  const bet = useAppSelector(selectSubmittedBet);
  const resumedAt = useAppSelector((state) => selectSlip(state).resumedBetAt);
  const isPlaced = useAppSelector(selectBasketMakeBetStatus) === EMakeBetStatus.success;
  const isStuck = useAppSelector(selectIsBetUnanswered) && isOffline;
  const code = useAppSelector(selectNextToast);

  const tellSuccess = useEffectEvent(() => {
    if (bet) tellPlaced(bet, currency, resumedAt);
  });

  const tellError = (told: string) => {
    const toast = BASKET_ERROR_NOTIFICATION_PARAMS[told];
    if (toast) {
      const { type, iconName, title, subtitle } = toast;
      const value = formatAmount({ value: minBet, currency });
      addNotification({ type, iconName, title: get(title), subtitle: get(subtitle, { value }) });
    }
    dispatch(actions.removeBasketErrors({ errors: [told] }));
  };

  /** All at once: one that comes a moment later would take the place of the first before anybody has read it. */
  const tellErrors = useEffectEvent(() => {
    const told = new Set<string>();
    for (let next = code; next && !told.has(next); next = selectNextToast(getState())) {
      told.add(next);
      tellError(next);
    }
  });

  useEffect(() => {
    if (isPlaced) tellSuccess();
  }, [isPlaced, tellSuccess]);

  useEffect(() => {
    if (code) tellErrors();
  }, [code, tellErrors]);

  useEffect(() => {
    if (isStuck) tellOffline();
  }, [isStuck]);
};
