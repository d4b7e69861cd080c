import { when } from 'mobx';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { untilAppVisible } from '@/platform/app-visibility';

/** Screens on which somebody other than the user may hold the phone. */
const LOCKED_SCREENS: (string | undefined)[] = [undefined, CommonScreenName.Boot, CommonScreenName.CodePass];

/** Resolves when the app is unlocked and visible. Wait for this before you show private messages. */
export const untilUserLooks = async () => {
  const navigation = container.get(INavigationServiceTid);
  await when(() => !LOCKED_SCREENS.includes(navigation.currentRoute?.name));
  await untilAppVisible();
};
