import { when } from 'mobx';
import { AppState } from 'react-native';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';

/** Here the app may be in anybody's hands. */
const LOCKED_SCREENS: (string | undefined)[] = [undefined, CommonScreenName.Boot, CommonScreenName.CodePass];

/** Whether the user may have the app before his eyes: this tab of it, in a browser. */
export const isInSight = () => AppState.currentState !== 'background';

export const untilInSight = () =>
  new Promise<void>((resolve) => {
    if (isInSight()) return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });

/** What concerns the user alone waits until he is in, and looks at the app. */
export const untilUserLooks = async () => {
  const navigation = container.get(INavigationServiceTid);
  await when(() => !LOCKED_SCREENS.includes(navigation.currentRoute?.name));
  await untilInSight();
};
