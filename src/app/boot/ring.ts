type Point = readonly [x: number, y: number];
type Curve = readonly [x1: number, y1: number, x2: number, y2: number, x: number, y: number];
interface Contour {
  M: Point;
  C: readonly Curve[];
}

/** The outlines of the logo's ring, in a box of 77 × 64 points. */
export const ring: Record<'outer' | 'inner', Contour> = {
  outer: {
    M: [72.6875, 30.0312],
    C: [
      [72.6875, 45.1328, 64.5544, 57.375, 38.8983, 57.375],
      [13.2422, 57.375, 4.5625, 45.1328, 4.5625, 30.0312],
      [4.5625, 14.9297, 13.2422, 2.6875, 38.8983, 2.6875],
      [64.5544, 2.6875, 72.6875, 14.9297, 72.6875, 30.0312],
    ],
  },
  inner: {
    M: [38.7685, 44.4489],
    C: [
      [52.2426, 44.4489, 55.0436, 37.9939, 55.0436, 30.0312],
      [55.0436, 22.0686, 52.2426, 15.6136, 38.7685, 15.6136],
      [25.2944, 15.6136, 22.2064, 22.0686, 22.2064, 30.0312],
      [22.2064, 37.9939, 25.2944, 44.4489, 38.7685, 44.4489],
    ],
  },
};

export const originalSize = { width: 77, height: 64 };
const originalShapeOffset = { x: 4.5625, y: 2.6875 };
const transitionOffset = { x: 4.8, y: 12 };
/**
 * At the end of the start animation, the hole of the logo's ring must be taller than the screen by at least this many
 * points. Otherwise, the ring would still cover the corners of the screen.
 */
const additionalHeight = 75;
const right = 72.6875;
const bottom = 57.375;
const holeHeight = 44.4489 - 15.6136;

/**
 * The start animation enlarges the logo's ring until its hole is larger than the screen. Returns how much the ring must
 * grow, and how far it must move to stay in the middle.
 */
export const getPathCoordinates = ({ width, height }: { width: number; height: number }) => {
  let scale = 3;
  while (holeHeight * scale < height + additionalHeight) scale += 2;
  return {
    scale,
    shift: {
      x: -(right / 2 + originalShapeOffset.x / transitionOffset.x) * scale,
      y: -(bottom / 2 + originalShapeOffset.y / transitionOffset.y) * scale,
    },
    /** The `viewBox` of an SVG that fills the screen, with the logo's ring in the middle. One unit is one point. */
    viewBox: [-(width - originalSize.width) / 2, -(height - originalSize.height) / 2, width, height].join(
      ' ',
    ),
  };
};

/** Returns the logo's ring as SVG path data, enlarged by `scale` and then moved by `x` and `y`. */
export const drawRing = (scale: number, x: number, y: number) => {
  'worklet';
  let path = '';
  for (const contour of [ring.outer, ring.inner]) {
    path += `M${contour.M[0] * scale + x} ${contour.M[1] * scale + y}`;
    for (const curve of contour.C) {
      path += 'C';
      for (let index = 0; index < 6; index += 2) {
        path += `${(curve[index] ?? 0) * scale + x} ${(curve[index + 1] ?? 0) * scale + y} `;
      }
    }
    path += 'Z';
  }
  return path;
};
