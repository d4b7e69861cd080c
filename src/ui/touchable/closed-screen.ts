import { createContext } from 'react';

/** Tells whether the surrounding screen has been closed, although its closing animation may still be running. */
export const ScreenClosedContext = createContext<() => boolean>(() => false);
