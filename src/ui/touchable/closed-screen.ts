import { createContext } from 'react';

/** Tells whether the screen around has been left for good, and is only still seen to go. */
export const ScreenClosedContext = createContext<() => boolean>(() => false);
