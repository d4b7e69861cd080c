import { EToolTipPointerPosition, getTooltipPointerPosition, getTooltipPosition, TOOLTIP } from './placement';

const point = { x: 200, y: 100 };
const { arrow, pH, pV, lH, offsetFromContentToPointer } = TOOLTIP;

/** Returns the position of the tip of the tooltip's arrow in the window. */
const tipOf = (pointerPosition: EToolTipPointerPosition, textWidth: number) => {
  const pointerPlace = getTooltipPointerPosition(textWidth)[pointerPosition];
  const bubble = getTooltipPosition(textWidth, point, pointerPlace)[pointerPosition];
  const { left = textWidth + 2 * pH + -(pointerPlace.right ?? 0) - arrow.width } = pointerPlace;
  const { top = lH + 2 * pV + -(pointerPlace.bottom ?? 0) - arrow.height } = pointerPlace;
  const centre = { x: bubble.left + left + arrow.width / 2, y: bubble.top + top + arrow.height / 2 };
  // The arrow is drawn pointing down and then rotated around its centre.
  const angle = (Number.parseInt(TOOLTIP.direction[pointerPosition], 10) * Math.PI) / 180;
  return {
    x: Math.round(centre.x - (Math.sin(angle) * arrow.height) / 2),
    y: Math.round(centre.y + (Math.cos(angle) * arrow.height) / 2),
  };
};

it.each(Object.values(EToolTipPointerPosition))(
  'points a %s arrow at the given position for any text width',
  (position) => {
    const tips = [0, 60, 213].map((width) => tipOf(position, width));
    const distance = offsetFromContentToPointer;
    const expected = {
      left: { x: point.x + distance, y: point.y },
      right: { x: point.x - distance, y: point.y },
    };
    const vertical = { x: point.x, y: point.y + (position.startsWith('top') ? distance : -distance) };
    const tip = position === 'left' || position === 'right' ? expected[position] : vertical;
    expect(tips).toEqual([tip, tip, tip]);
  },
);
