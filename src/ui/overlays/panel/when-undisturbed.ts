import { when } from 'mobx';
import { CommonScreenName, type NavigationService } from '@/core/navigation';
import type { BottomPanelVM } from './bottom-panel-vm';

/** Where a panel that opens by itself would take away what the user is doing. */
const UNDISTURBED_SCREENS: readonly string[] = [
  CommonScreenName.Boot,
  CommonScreenName.Authorization,
  CommonScreenName.CodePass,
  CommonScreenName.CodePassSettings,
  CommonScreenName.BasketModal,
];

/** For a panel that nobody has asked for: opens it as soon as it disturbs nothing. Gives what withdraws it. */
export const whenUndisturbed = (panel: BottomPanelVM, navigation: NavigationService, open: () => void) =>
  when(() => {
    const screen = navigation.currentRoute?.name;
    return !panel.Component && !!screen && !UNDISTURBED_SCREENS.includes(screen);
  }, open);
