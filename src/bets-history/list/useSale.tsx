import { useEffect } from 'react';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IModalVMTid } from '@/ui/overlays/modal';
import { IToastNotificationStoreTid } from '@/ui/overlays/toast';
import {
  selectCashoutError,
  selectCashoutStatusView,
  selectCurrentCashout,
  selectHasUnreportedSale,
} from '../cash-out/selectors';
import { betsHistoryProviderActions as actions } from '../data/slice';
import { ECashoutStatusView } from '../data/vocabulary';
import { CashoutModal } from './CashoutModal';

/** Asks the user to confirm the cash-out of a bet, and shows its result. */
export const useSale = () => {
  const { openModal } = useInject(IModalVMTid);
  const { addNotification } = useInject(IToastNotificationStoreTid);
  const { get } = useInject(ILocalizationServiceTid);
  const offer = useAppSelector(selectCurrentCashout);
  const status = useAppSelector(selectCashoutStatusView);
  const error = useAppSelector(selectCashoutError);
  const hasUnreportedSale = useAppSelector(selectHasUnreportedSale);
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!offer || !globalConfig.FEATURE_FLAGS.CASHOUT) return;
    openModal({ component: <CashoutModal />, modalId: 'CashoutModal' });
  }, [offer, openModal]);

  useEffect(() => {
    if (!hasUnreportedSale) return;
    addNotification({ title: get('bet sold'), type: 'SUCCESS' });
    dispatch(actions.markSaleReported());
  }, [hasUnreportedSale, addNotification, get, dispatch]);

  useEffect(() => {
    if (status === ECashoutStatusView.ERROR && error) {
      addNotification({ title: get(error.title), type: 'ERROR', iconName: 'Alert' });
    }
  }, [status, error, addNotification, get]);
};
