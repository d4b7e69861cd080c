import type { PropsWithChildren } from 'react';
import { useInject } from '@/core/ioc';
import { MonitoredBoundary } from '@/core/monitoring';
import { IModalVMTid } from '@/ui/overlays/modal';
import { IBottomPanelVMTid } from '@/ui/overlays/panel';
import { IToolTipVMTid } from '@/ui/overlays/tooltip';
import { ErrorPage } from '@/ui/screen';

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

const Fallback = ({ resetError }: { resetError: () => void }) => {
  const closeOverlays = useCloseOverlays();
  const startAnew = () => {
    closeOverlays();
    resetError();
  };
  return <ErrorPage onRetry={startAnew} />;
};

/** Keeps a broken screen tree from leaving the user with nothing: it can be drawn anew, as at the start. */
export const ErrorBoundary = ({ children }: PropsWithChildren) => (
  <MonitoredBoundary fallback={(resetError) => <Fallback resetError={resetError} />}>
    {children}
  </MonitoredBoundary>
);
