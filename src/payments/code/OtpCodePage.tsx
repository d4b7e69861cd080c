import { StyleSheet, View } from 'react-native';
import { useWithdrawalMethod } from '../methods/useWithdrawalMethod';
import { PaymentPage } from '../step-layout/PaymentPage';
import { Code } from './Code';
import { CodeTimer } from './CodeTimer';
import { OptCodeTitle } from './OptCodeTitle';
import { RefusalHelp } from './RefusalHelp';
import { useFailureMessages } from './useFailureMessages';

/** The page on which the user confirms a withdrawal with the code from an SMS. */
export const OtpCodePage = () => {
  useWithdrawalMethod();
  useFailureMessages();
  return (
    <PaymentPage title="withdraw funds" hasBalance line>
      <View style={styles.page}>
        <OptCodeTitle />
        <View style={styles.code}>
          <Code />
          <CodeTimer />
          <RefusalHelp />
        </View>
      </View>
    </PaymentPage>
  );
};

const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 12, paddingTop: 20 },
  code: { gap: 16 },
});
