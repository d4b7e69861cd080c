import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { MonitoredBoundary } from '@/core/monitoring';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { pageSplash } from '@/platform/page-splash';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { IModalVMTid } from '@/ui/overlays/modal';
import { IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToolTipVMTid } from '@/ui/overlays/tooltip';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** What lay over the screen may be what failed, and would fail again; it has no place over a new start either. */
const useCloseOverlays = () => {
  const panel = useInject(IBottomPanelVMTid);
  const modal = useInject(IModalVMTid);
  const toolTip = useInject(IToolTipVMTid);
  return () => {
    panel.closePanel();
    modal.closeModal();
    toolTip.close();
  };
};

const Fallback = observer(({ resetError }: { resetError: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const styles = getStyleErrorBoundary(useTokenSubTheme());
  const closeOverlays = useCloseOverlays();
  const startAnew = () => {
    closeOverlays();
    resetError();
  };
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
      <Button type="SECONDARY" size="S" text={get('update')} onPress={startAnew} />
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
