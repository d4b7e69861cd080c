import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { pageSplash } from '@/platform/page-splash';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** Replaces a part of the app that failed to render, and lets the user retry. */
export const ErrorPage = observer(({ onRetry }: { onRetry: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleErrorPage(useTokenSubTheme());
  // Remove the browser's splash screen, in case the app failed before it could do so.
  useEffect(() => pageSplash?.remove(), []);
  return (
    <View style={styles.container}>
      <AlertComponent
        type="PRIMARY"
        icon="AlertStatus"
        title={get('error occured')}
        subtitle={get('we working to solve problem')}
        containerStyle={styles.alert}
      />
      <Button type="SECONDARY" size="S" text={get('update')} onPress={onRetry} />
    </View>
  );
});

const getStyleErrorPage = makeStyleSheetFromTheme(({ Surface }) => ({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    paddingVertical: 32,
    paddingHorizontal: 16,
    backgroundColor: Surface.BgPrimary,
  },
  alert: { flex: 0 },
}));
