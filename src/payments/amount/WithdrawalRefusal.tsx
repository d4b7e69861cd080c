import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { ErrorPayload } from '@/api/errors';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { InputMessage } from '@/ui/controls/input';
import { RefusalHelp } from '../code/RefusalHelp';
import { useFailureText } from '../code/useFailureText';

interface WithdrawalRefusalProps {
  refusal: ErrorPayload;
  /** Called when the user starts to verify their identity. */
  onVerify: () => void;
}

/** Explains below the amount why the server has refused the withdrawal. */
export const WithdrawalRefusal = observer(({ refusal, onVerify }: WithdrawalRefusalProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const text = useFailureText(refusal);
  return (
    <View style={styles.block}>
      <View role="alert" style={styles.reason}>
        <InputMessage isError message={text && get(text.subtitle ?? text.title)} />
      </View>
      <RefusalHelp refusal={refusal} onVerify={onVerify} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: 12, paddingHorizontal: 12 },
  reason: { alignItems: 'center' },
});
