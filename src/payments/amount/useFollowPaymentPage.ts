import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';

/** Opens the payment company's page as soon as its URL is known. */
export const useFollowPaymentPage = () => {
  const { url } = useInject(IPaymentFormPageVMTid);
  const { navigate } = useInject(INavigationServiceTid);
  useEffect(() => {
    if (url) navigate(CommonScreenName.PaymentForm);
  }, [url, navigate]);
  return { isLeaving: !!url };
};
