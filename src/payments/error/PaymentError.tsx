import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { selectPaymentModalType } from '../state/selectors';
import { useTogglePaymentModal } from '../state/useTogglePaymentModal';
import { PaymentPage } from '../step-layout/PaymentPage';

interface PaymentErrorParams {
  isCalledOff?: boolean;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    PaymentError: PaymentErrorParams;
  }
}

type ErrorRoute = RouteProp<{ PaymentError?: PaymentErrorParams }>;

/** A deposit was refused, or the user has called it off: then he knows why. */
export const PaymentError = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack, reset } = useInject(INavigationServiceTid);
  const setOutcome = useTogglePaymentModal();
  const outcome = useAppSelector(selectPaymentModalType);
  const { isCalledOff } = useRoute<ErrorRoute>().params ?? {};

  // Or the next refusal would lead nowhere.
  useFocusEffect(
    useCallback(() => {
      if (outcome) setOutcome(null);
    }, [outcome, setOutcome]),
  );

  const leave = () => {
    setOutcome(null);
    goBack();
  };
  const goHome = () => {
    setOutcome(null);
    reset({ index: 0, routes: [{ name: CommonScreenName.Main }] });
  };
  return (
    <PaymentPage title="payment" hasBalance line onLeave={leave}>
      <View style={styles.message}>
        <AlertComponent
          type="PRIMARY"
          icon="CloseLarge"
          iconType="NEGATIVE"
          title={get('payment canceled')}
          subtitle={isCalledOff ? undefined : get('payment technical reasons')}
        />
      </View>
      <Button
        size="L"
        type="PRIMARY"
        text={get('go back to the main page')}
        onPress={goHome}
        style={styles.button}
      />
    </PaymentPage>
  );
});

const styles = StyleSheet.create({
  message: { flex: 1, marginTop: 32, marginHorizontal: 16 },
  button: { margin: 16 },
});
