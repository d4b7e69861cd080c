/** The side of the tooltip that has the arrow. */
export const EToolTipPointerPosition = {
  Left: 'left',
  Right: 'right',
  TopLeft: 'topLeft',
  TopCenter: 'topCenter',
  TopRight: 'topRight',
  BottomLeft: 'bottomLeft',
  BottomCenter: 'bottomCenter',
  BottomRight: 'bottomRight',
} as const;
export type EToolTipPointerPosition = (typeof EToolTipPointerPosition)[keyof typeof EToolTipPointerPosition];

/** The point of the window that a tooltip points at. */
export interface IToolTipPosition {
  x: number;
  y: number;
}

/** The position of the arrow, measured from the tooltip's edges. */
interface ArrowPlace {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

export const TOOLTIP = {
  /** `pV` and `pH` are the vertical and horizontal padding around the text, `lH` is its line height. */
  pV: 4,
  pH: 6,
  lH: 16,
  arrow: { width: 8, height: 4 },
  offsetFromContentToPointer: 4,
  direction: {
    left: '90deg',
    right: '-90deg',
    topLeft: '180deg',
    topCenter: '180deg',
    topRight: '180deg',
    bottomLeft: '0deg',
    bottomCenter: '0deg',
    bottomRight: '0deg',
  },
} as const;

const { pV, pH, lH, arrow, offsetFromContentToPointer: gap } = TOOLTIP;

const getArrowOffset = (textWidth: number, sideSpace: number) =>
  (textWidth + 2 * sideSpace - arrow.width) / 2;

export const getTooltipPointerPosition = (
  textWidth: number,
  textHeight: number = lH,
): Record<EToolTipPointerPosition, ArrowPlace> => {
  const middle = (textHeight + 2 * pV - arrow.height) / 2;
  const left = pH;
  const center = getArrowOffset(textWidth, pH);
  const right = textWidth - arrow.width / 2;
  const outside = -arrow.height;
  return {
    left: { left: -pH, top: middle },
    right: { right: -pH, top: middle },
    topLeft: { top: outside, left },
    topCenter: { top: outside, left: center },
    topRight: { top: outside, left: right },
    bottomLeft: { bottom: outside, left },
    bottomCenter: { bottom: outside, left: center },
    bottomRight: { bottom: outside, left: right },
  };
};

const getYOffsetTopPosition = (y: number) => y + arrow.height + gap;

const getYOffsetBottomPosition = (y: number, textHeight: number = lH) =>
  y - arrow.height - (textHeight + 2 * pV) - gap;

/**
 * Returns where the tooltip's top left corner must be in the window, for each place that its arrow can have, such as
 * "bottomCenter". `pointer.left` is the distance from the tooltip's left edge to the arrow.
 */
export const getTooltipPosition = (
  textWidth: number,
  { x, y }: IToolTipPosition,
  pointer: ArrowPlace,
  textHeight: number = lH,
) => {
  const beside = y - textHeight / 2 - pV;
  const overArrow = x - (pointer.left ?? 0) - arrow.width / 2;
  const below = getYOffsetTopPosition(y);
  const above = getYOffsetBottomPosition(y, textHeight);
  return {
    left: { left: x + arrow.height + gap, top: beside },
    right: { left: x - (textWidth + 2 * pH + arrow.height + gap), top: beside },
    topLeft: { left: overArrow, top: below },
    topCenter: { left: overArrow, top: below },
    topRight: { left: x - textWidth, top: below },
    bottomLeft: { left: overArrow, top: above },
    bottomCenter: { left: overArrow, top: above },
    bottomRight: { left: x - textWidth, top: above },
  };
};
