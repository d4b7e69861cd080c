import { useEffect } from 'react';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { watchBrowserBack } from '@/platform/back-button';

/** Lets the browser's back button go back in the app. It leaves the page only from the first screen. */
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
