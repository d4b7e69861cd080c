import { Dimensions } from 'react-native';
import type { CodePassStore } from '@/account/lock/code-pass-store';
import { ECodePassTypes } from '@/account/pin/code-pass-types';
import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { CommonScreenName, type NavigationService } from '@/core/navigation';
import { getPathCoordinates } from './ring';

export class BootScreenVM {
  readonly shapesCoordinates = getPathCoordinates(Dimensions.get('window'));

  constructor(
    private readonly navigation: NavigationService,
    private readonly layout: LayoutService,
    private readonly codePass: CodePassStore,
  ) {}

  /**
   * Starts watching the keyboard's height, because the first screens need it before the other services have started.
   */
  init = () => {
    // If the text size, the display size or the language changes, Android starts the screens again but keeps the
    // services. It doesn't report that this has closed the keyboard.
    this.layout.setKeyboardHeight(0);
    this.layout.init().catch(() => {});
  };

  /** Opens the first screen and clears the history, so that users can't return to the boot screen. */
  bootAnimationComplete = () => this.navigation.reset({ index: 0, routes: [this.#firstRoute] });

  get #firstRoute() {
    if (!this.codePass.codePassEnabled) return { name: CommonScreenName.Main };
    const params = { codePassType: ECodePassTypes.Check, isSeparateScreen: true };
    return { name: CommonScreenName.CodePass, params };
  }
}

export const IBootScreenVMTid = createToken<BootScreenVM>('IBootScreenVM');
