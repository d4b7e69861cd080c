import { when } from 'mobx';
import { container } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { untilAppVisible } from '@/platform/app-visibility';

/**
 * The screens at the start of the app and while it is locked. The app shows no messages about bets or payments on them,
 * because somebody other than the user may be holding the phone.
 */
const LOCKED_SCREENS: (string | undefined)[] = [undefined, CommonScreenName.Boot, CommonScreenName.CodePass];

/**
 * Resolves when the app is unlocked and visible. Wait for this before you show messages about the user's bets or
 * payments.
 */
export const untilUserLooks = async () => {
  const navigation = container.get(INavigationServiceTid);
  await when(() => !LOCKED_SCREENS.includes(navigation.currentRoute?.name));
  await untilAppVisible();
};
