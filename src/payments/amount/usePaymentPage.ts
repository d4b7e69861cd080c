import { useEffect } from 'react';
import type { WebPayment } from '@/api/models/payments';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';
import { selectCreatedPayment } from '../state/selectors';
import { useTogglePaymentModal } from '../state/useTogglePaymentModal';
import { EPaymentModalTypes } from '../state/vocabulary';
import { isWebAddress, makePaymentAddress } from './payment-address';

const build = (payment: WebPayment) => {
  try {
    return makePaymentAddress(payment);
  } catch {
    // `encodeURIComponent` throws an error if one of the server's parameters contains only half of an emoji.
    return undefined;
  }
};

/**
 * Opens the payment company's page when the server has created a deposit. If the page must be opened by a POST request,
 * returns its address as `postUrl` instead.
 */
export const usePaymentPage = (opensPage: boolean, onBadAddress?: () => void) => {
  const { setUrl } = useInject(IPaymentFormPageVMTid);
  const setResult = useTogglePaymentModal();
  const { payment } = useAppSelector(selectCreatedPayment);
  const isUnsafe = !!payment?.postUrl && !isWebAddress(payment.postUrl);

  const open = useEffectEvent((created: WebPayment) => {
    if (!created.redirectUrl || created.postUrl || !opensPage) return;
    const address = build(created);
    if (address === undefined) onBadAddress?.();
    else if (isWebAddress(address)) setUrl(address);
    else setResult(EPaymentModalTypes.Canceled);
  });
  useEffect(() => {
    if (payment) open(payment);
  }, [payment, open]);
  useEffect(() => {
    if (isUnsafe) setResult(EPaymentModalTypes.Canceled);
  }, [isUnsafe, setResult]);

  return { payment, postUrl: isUnsafe ? undefined : payment?.postUrl };
};
