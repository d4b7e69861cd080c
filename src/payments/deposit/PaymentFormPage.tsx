import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useTokenSubTheme } from '@/ui/theme';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';
import { PaymentWebPage } from './PaymentWebPage';

/**
 * Shows the payment company's web page for the current deposit. Returns to the previous screen if the address of this
 * web page is missing.
 */
export const PaymentFormPage = observer(() => {
  const page = useInject(IPaymentFormPageVMTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { BgSecondary } = useTokenSubTheme().Surface;

  useFocusEffect(
    useCallback(() => {
      if (!page.url) goBack();
      return page.clear;
    }, [page, goBack]),
  );
  if (!page.url) return <View style={{ flex: 1, backgroundColor: BgSecondary }} />;
  return <PaymentWebPage source={{ uri: page.url }} />;
});
