import { type ComponentType, lazy, Suspense } from 'react';
import { withRetry } from '@/core/retry';
import { FullScreenLoader } from '@/ui/loaders';

/** While the connection is lost, the user waits in front of the screen anyway. */
const untilItIsThere = { maxAttempts: Number.POSITIVE_INFINITY, maxInterval: 4000 };

/** A screen whose code comes when it is first opened. */
export const lazyScreen = (load: () => Promise<ComponentType>) => {
  const Screen = lazy(async () => ({ default: await withRetry(load, untilItIsThere) }));
  return () => (
    <Suspense fallback={<FullScreenLoader />}>
      <Screen />
    </Suspense>
  );
};
