import { when } from 'mobx';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { untilAppVisible } from '@/platform/app-visibility';

/** Here the app may be in anybody's hands. */
const LOCKED_SCREENS: (string | undefined)[] = [undefined, CommonScreenName.Boot, CommonScreenName.CodePass];

/** What concerns the user alone waits until he is in, and looks at the app. */
export const untilUserLooks = async () => {
  const navigation = container.get(INavigationServiceTid);
  await when(() => !LOCKED_SCREENS.includes(navigation.currentRoute?.name));
  await untilAppVisible();
};
