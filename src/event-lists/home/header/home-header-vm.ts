import { createToken } from '@/core/ioc';
import type { LayoutService } from '@/core/layout';
import { STYLE_TOP_BAR_HEIGHT } from '@/ui/header';

export class HomeHeaderVM {
  readonly #layout: LayoutService;

  constructor(layout: LayoutService) {
    this.#layout = layout;
  }

  /** The height of the home page's top bar, including the phone's status bar above it. */
  get height() {
    return this.#layout.insets.top + STYLE_TOP_BAR_HEIGHT;
  }
}

export const IHomeHeaderVMTid = createToken<HomeHeaderVM>('IHomeHeaderVM');
