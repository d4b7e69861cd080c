import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { watchBrowserBack } from '@/platform/back-button';

/** The browser's way back leads through the app's screens, and out of the page only from the first one. */
export const useBrowserBack = () => {
  const navigation = useInject(INavigationServiceTid);
  useEffect(
    () =>
      watchBrowserBack({
        goBack: () => {
          const { canGoBack } = navigation;
          navigation.goBack();
          return canGoBack;
        },
        countSteps: () => navigation.stepsBack,
      }),
    [navigation],
  );
};
