import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { WebView } from '@/ui/web-view';
import { IPaymentFormPageVMTid } from '../result/payment-form-page-vm';

const keepPage = () => {};

/** Pages that paint no ground are written for a white one. */
export const PAGE_GROUND = '#FFFFFF';

/** The payment company's page, inside the app. */
export const PaymentFormPage = observer(() => {
  const page = useInject(IPaymentFormPageVMTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStylePaymentFormPage(tokens);

  useFocusEffect(
    useCallback(() => {
      if (!page.url) goBack();
      return page.clear;
    }, [page, goBack]),
  );

  return (
    <View style={styles.container}>
      {!!page.url && (
        <>
          <Touchable
            role="button"
            aria-label={get('close')}
            height={24}
            width={24}
            fades
            onPress={goBack}
            style={styles.close}
          >
            <Icon name="Close" color={tokens.Content.Secondary} />
          </Touchable>
          <WebView
            source={{ uri: page.url }}
            webViewRef={page.webViewRef}
            onNavigationStateChange={page.onNavigationChange}
            javaScriptEnabled
            domStorageEnabled
            thirdPartyCookiesEnabled
            sharedCookiesEnabled
            scrollEnabled
            setError={keepPage}
            htmlBodyBgColor={PAGE_GROUND}
            style={styles.page}
          />
        </>
      )}
    </View>
  );
});

const getStylePaymentFormPage = makeStyleSheetFromTheme(({ Surface }) => ({
  container: { flex: 1, backgroundColor: Surface.BgSecondary },
  close: { alignSelf: 'flex-end', margin: 12 },
  page: { backgroundColor: PAGE_GROUND },
}));
