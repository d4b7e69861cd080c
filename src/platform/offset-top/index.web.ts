/**
 * Measures the view again, because `onLayout` doesn't report in browsers that a view has moved, only that its size has
 * changed.
 */
export const readOffsetTop = (view: unknown, reportedTop: number) =>
  view instanceof HTMLElement ? view.offsetTop : reportedTop;
