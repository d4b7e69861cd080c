import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useTokenSubTheme } from '@/ui/theme';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';
import { PaymentWebPage } from './PaymentWebPage';

/**
 * Shows the payment company's web page for the current deposit. After an interruption, first asks whether to continue.
 * Returns to the previous screen if there is neither a page nor an interrupted payment.
 */
export const PaymentFormPage = observer(() => {
  const page = useInject(IPaymentFormPageVMTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { BgSecondary } = useTokenSubTheme().Surface;

  useFocusEffect(
    useCallback(() => {
      if (!page.url && !page.isInterrupted) goBack();
      return () => {
        // Keep an interrupted payment while another screen covers this one, because the user may look for the payment in
        // the payment history first.
        if (!page.isInterrupted) page.clear();
      };
    }, [page, goBack]),
  );
  useEffect(
    () => () => {
      if (page.isInterrupted) page.clear();
    },
    [page],
  );
  const { url, isInterrupted } = page;
  if (!url && !isInterrupted) return <View style={{ flex: 1, backgroundColor: BgSecondary }} />;
  // The key makes the loader appear again if the user continues an interrupted payment.
  return <PaymentWebPage key={`${isInterrupted}`} source={url ? { uri: url } : undefined} />;
});
