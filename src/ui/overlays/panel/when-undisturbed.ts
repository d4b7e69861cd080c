import { when } from 'mobx';
import { CommonScreenName, type NavigationService } from '@/core/navigation';
import type { BottomPanelVM } from './bottom-panel-vm';

/**
 * While one of these screens is open, the app doesn't open panels that the user hasn't asked for, such as the offer to
 * set up a PIN.
 */
const UNDISTURBED_SCREENS: readonly string[] = [
  CommonScreenName.Boot,
  CommonScreenName.Authorization,
  CommonScreenName.CodePass,
  CommonScreenName.CodePassSettings,
  CommonScreenName.BasketModal,
];

/**
 * Opens a panel that the user hasn't asked for. Waits while another panel, the bet slip or a log-in page is open.
 * Returns a function that cancels this.
 */
export const whenUndisturbed = (panel: BottomPanelVM, navigation: NavigationService, open: () => void) =>
  when(() => {
    const screen = navigation.currentRoute?.name;
    return !panel.Component && !!screen && !UNDISTURBED_SCREENS.includes(screen);
  }, open);
