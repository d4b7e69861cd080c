import { type PropsWithChildren, useEffect } from 'react';
import { MonitoredBoundary } from '@/core/monitoring';
import { hideSplashScreen } from '@/platform/splash-screen';
import { ErrorPage } from '@/ui/screen';
import { useCloseOverlays } from '../overlays/useCloseOverlays';

const Fallback = ({ resetError }: { resetError: () => void }) => {
  const closeOverlays = useCloseOverlays();
  // Hide the phone's splash screen here, because the screens that normally do so may have failed.
  useEffect(hideSplashScreen, []);
  const startAnew = () => {
    // Close dialogs and panels, because one of them may have caused the error.
    closeOverlays();
    resetError();
  };
  return <ErrorPage onRetry={startAnew} />;
};

/** Shows an error page if the screens fail to render. A button on this page renders them again. */
export const ErrorBoundary = ({ children }: PropsWithChildren) => (
  <MonitoredBoundary fallback={(resetError) => <Fallback resetError={resetError} />}>
    {children}
  </MonitoredBoundary>
);
