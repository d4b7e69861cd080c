import { type PropsWithChildren, useEffect } from 'react';
import { MonitoredBoundary } from '@/core/monitoring';
import { hideSplashScreen } from '@/platform/splash-screen';
import { ErrorPage } from '@/ui/screen';
import { useCloseOverlays } from '../overlays/useCloseOverlays';

const Fallback = ({ resetError }: { resetError: () => void }) => {
  const closeOverlays = useCloseOverlays();
  // The screens, which would end a phone's splash, may never have been there.
  useEffect(hideSplashScreen, []);
  const startAnew = () => {
    // What lay over the screen may be what failed, and would fail again; it has no place over a new start either.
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
