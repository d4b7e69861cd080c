import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PaymentParameter } from '@/api/models/payments';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { colors } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { WebView } from '@/ui/web-view';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';

interface PostFormProps {
  url: string;
  params?: readonly Pick<PaymentParameter, 'name' | 'value'>[] | null;
}

const keepPage = () => {};

/** Posts a payment to the company that takes it, and shows what it answers. */
const PostForm = observer(({ url, params }: PostFormProps) => {
  const { onNavigationChange } = useInject(IPaymentFormPageVMTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { get } = useInject(ILocalizationServiceTid);
  const [source] = useState(
    () =>
      url &&
      params && { action: url, fields: params.map(({ name, value }) => ({ name, value: String(value) })) },
  );
  if (!url) return null;
  return (
    <View style={styles.page}>
      <Touchable
        role="button"
        aria-label={get('close')}
        height={24}
        width={24}
        fades
        onPress={goBack}
        style={styles.close}
      >
        <Icon name="Close" color={colors.black[90]} />
      </Touchable>
      {!!source && (
        <WebView
          source={source}
          onNavigationStateChange={onNavigationChange}
          allowsInlineMediaPlayback
          bounces={false}
          setError={keepPage}
          htmlBodyBgColor={GROUND}
          style={styles.web}
        />
      )}
    </View>
  );
});
export default PostForm;

/** Whatever the theme: pages that paint no ground are written for a white one. */
const GROUND = colors.black[0];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GROUND },
  close: { alignSelf: 'flex-end', margin: 12 },
  web: { backgroundColor: GROUND },
});
