import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';

/**
 * Shown instead of a payment company's page that can't be displayed any more. The payment may have been made, so a
 * button opens the payment history.
 */
export const InterruptedPayment = observer(({ proceed }: { proceed?: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  return (
    <View style={styles.container}>
      <AlertComponent
        type="SECONDARY"
        icon="AlertStatus"
        title={get('payment interrupted')}
        subtitle={get('payment may have been made')}
        containerStyle={styles.alert}
      />
      {proceed && <Button type="PRIMARY" size="L" text={get('payment continue')} onPress={proceed} />}
      <Button
        type="SECONDARY"
        size="L"
        text={get('operations history')}
        onPress={() => navigate(CommonScreenName.BalanceHistory)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  alert: { flex: 0, marginBottom: 20 },
});
