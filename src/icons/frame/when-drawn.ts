import { type ComponentType, createElement } from 'react';

/**
 * Delays creating an icon until it is first rendered, because the app only needs a few dozen of several hundred icons.
 */
export const whenDrawn =
  <Props extends object>(read: () => ComponentType<Props>) =>
  (props: Props) =>
    createElement(read(), props);
