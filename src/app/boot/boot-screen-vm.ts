import { Dimensions } from 'react-native';
import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { CommonScreenName, type NavigationService } from '@/core/navigation';
import { getPathCoordinates } from './ring';

export class BootScreenVM {
  readonly shapesCoordinates = getPathCoordinates(Dimensions.get('window'));

  constructor(
    private readonly navigation: NavigationService,
    private readonly layout: LayoutService,
  ) {}

  /** The launch waits for the layout too, but the first screens measure by it before that. */
  init = () => {
    this.layout.init().catch(() => {});
  };

  /** Leaves nothing to go back to. */
  bootAnimationComplete = () =>
    this.navigation.reset({ index: 0, routes: [{ name: CommonScreenName.Main }] });
}

export const IBootScreenVMTid = createToken<BootScreenVM>('IBootScreenVM');
