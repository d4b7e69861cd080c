import { makeAutoObservable, observableRef } from 'mobx';
import type { RefObject } from 'react';
import { createToken } from '@/core/ioc';

/** A scroll view or a list. Each kind of list has a different method for scrolling. */
export interface Scrollable {
  scrollTo?(options: { y: number; animated: boolean }): void;
  scrollToOffset?(options: { offset: number; animated: boolean }): void;
  getScrollResponder?(): unknown;
}

export type ScrollableRef = RefObject<Scrollable | null>;

const hasScrollTo = (view: unknown): view is Required<Pick<Scrollable, 'scrollTo'>> =>
  typeof view === 'object' && view !== null && 'scrollTo' in view && typeof view.scrollTo === 'function';

/**
 * Contains the list of the current screen. When the user presses the tab that is already open, this list scrolls to the
 * top.
 */
export class ScrollRefStore {
  scrollRef?: ScrollableRef = undefined;

  constructor() {
    makeAutoObservable(this, { scrollRef: observableRef }, { autoBind: true });
  }

  setRef(ref: ScrollableRef) {
    this.scrollRef = ref;
  }

  /**
   * Call this when the user leaves the screen with this list. Does nothing if the next screen has already called
   * `setRef` with its own list.
   */
  forgetRef(ref: ScrollableRef) {
    if (this.scrollRef === ref) this.scrollRef = undefined;
  }

  scrollToTop(ref?: ScrollableRef) {
    const list = ref?.current;
    if (list?.scrollToOffset) {
      list.scrollToOffset({ offset: 0, animated: true });
      return;
    }
    const view = list?.getScrollResponder?.() ?? list;
    if (hasScrollTo(view)) view.scrollTo({ y: 0, animated: true });
  }
}

export const IScrollRefStoreTid = createToken<ScrollRefStore>('IScrollRefStore');
