import { createContext } from 'react';

export interface PageNavigation {
  getState(): { type: string; index: number; routes: readonly { key: string }[] };
  isFocused(): boolean;
  addListener(type: 'focus', listener: () => void): () => void;
}

/** The navigation object of the screen around a component. Undefined outside of screens, such as in panels. */
export const PageNavigationContext = createContext<PageNavigation | undefined>(undefined);
