import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { MonitoredBoundary } from '@/core/monitoring';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { pageSplash } from '@/platform/page-splash';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

const Fallback = observer(({ resetError }: { resetError: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleErrorBoundary(useTokenSubTheme());
  // It may have failed before anything else ended the splash.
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
      <Button type="SECONDARY" size="S" text={get('update')} onPress={resetError} />
    </View>
  );
});

/** Keeps a broken screen tree from leaving the user with nothing: it can be drawn anew, as at the start. */
export const ErrorBoundary = ({ children }: PropsWithChildren) => (
  <MonitoredBoundary fallback={(resetError) => <Fallback resetError={resetError} />}>
    {children}
  </MonitoredBoundary>
);

const getStyleErrorBoundary = makeStyleSheetFromTheme(({ Surface }) => ({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    paddingHorizontal: 16,
    backgroundColor: Surface.BgPrimary,
  },
  alert: { flex: 0 },
}));
