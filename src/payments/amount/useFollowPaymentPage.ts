import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';

/** For the form that a payment page follows: goes on to it as soon as there is one. */
export const useFollowPaymentPage = () => {
  const { url } = useInject(IPaymentFormPageVMTid);
  const { navigate } = useInject(INavigationServiceTid);
  useEffect(() => {
    if (url) navigate(CommonScreenName.PaymentForm);
  }, [url, navigate]);
  return { isLeaving: !!url };
};
