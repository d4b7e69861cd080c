/**
 * Returns the distance of a view from the top of its parent. `reportedTop` is the distance that `onLayout` has reported
 * last.
 */
export const readOffsetTop = (_view: unknown, reportedTop: number) => reportedTop;
