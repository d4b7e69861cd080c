import { type ComponentType, createElement } from 'react';

/** Of hundreds of drawings a run shows a few dozen: each is read when it is first drawn. */
export const whenDrawn =
  <Props extends object>(read: () => ComponentType<Props>) =>
  (props: Props) =>
    createElement(read(), props);
