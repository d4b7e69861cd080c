// A shape is a function that returns the distance between a point (x to the right, y down) and the outline of the
// shape. The distance is negative if the point is inside.

const { abs, atan2, cos, hypot, max, min, PI, sin, sqrt } = Math;

export const disc = (x0, y0, radius) => (x, y) => hypot(x - x0, y - y0) - radius;

export const oval = (x0, y0, radiusX, radiusY) => (x, y) =>
  (hypot((x - x0) / radiusX, (y - y0) / radiusY) - 1) * min(radiusX, radiusY);

export const box =
  (left, top, right, bottom, radius = 0) =>
  (x, y) => {
    const u = abs(x - (left + right) / 2) - (right - left) / 2 + radius;
    const v = abs(y - (top + bottom) / 2) - (bottom - top) / 2 + radius;
    return hypot(max(u, 0), max(v, 0)) + min(max(u, v), 0) - radius;
  };

/** A box whose corners bend smoothly into its sides, like app icons on phones. */
export const tile = (left, top, right, bottom, radius) => (x, y) => {
  const u = max(abs(x - (left + right) / 2) - (right - left) / 2 + radius, 0);
  const v = max(abs(y - (top + bottom) / 2) - (bottom - top) / 2 + radius, 0);
  const inner = box(left, top, right, bottom)(x, y);
  return u && v ? (u ** 2.7 + v ** 2.7) ** (1 / 2.7) - radius : inner;
};

/** Accepts points as numbers or as one text: '3 4, 12 9.5, 20 4'. */
const read = (points) => (typeof points[0] === 'string' ? points[0].split(/[ ,]+/).map(Number) : points);

const toSegment = (x, y, x1, y1, x2, y2) => {
  const u = x2 - x1;
  const v = y2 - y1;
  const along = max(0, min(1, ((x - x1) * u + (y - y1) * v) / (u * u + v * v || 1)));
  return hypot(x - x1 - u * along, y - y1 - v * along);
};

/** A stroke through the points, with round ends and joins. */
export const line = (width, ...given) => {
  const points = read(given);
  return (x, y) => {
    let nearest = 1e9;
    for (let i = 3; i < points.length; i += 2) {
      nearest = min(nearest, toSegment(x, y, points[i - 3], points[i - 2], points[i - 1], points[i]));
    }
    return nearest - width / 2;
  };
};

const taper = (x1, y1, radius1, x2, y2, radius2) => {
  const [u, v] = [x2 - x1, y2 - y1];
  const length = hypot(u, v);
  const narrowing = (radius1 - radius2) / length;
  if (abs(narrowing) >= 1) return radius1 > radius2 ? disc(x1, y1, radius1) : disc(x2, y2, radius2);
  const slope = sqrt(1 - narrowing * narrowing);
  return (x, y) => {
    const along = ((x - x1) * u + (y - y1) * v) / length;
    const aside = abs((x - x1) * v - (y - y1) * u) / length;
    const place = along * slope - aside * narrowing;
    if (place < 0) return hypot(aside, along) - radius1;
    if (place > slope * length) return hypot(aside, along - length) - radius2;
    return aside * slope + along * narrowing - radius1;
  };
};

/** A stroke that changes its width, for example an arm. Each point consists of x, y and the width there. */
export const limb = (...given) => {
  const points = read(given);
  const parts = [];
  for (let i = 3; i < points.length; i += 3) {
    const [x1, y1, width1, x2, y2, width2] = points.slice(i - 3, i + 3);
    parts.push(taper(x1, y1, width1 / 2, x2, y2, width2 / 2));
  }
  return or(...parts);
};

/** A polygon, enlarged by the radius, which also rounds its corners. */
export const poly = (radius, ...given) => {
  const points = read(given);
  return (x, y) => {
    let nearest = 1e9;
    let side = 1;
    for (let i = 0, j = points.length - 2; i < points.length; j = i, i += 2) {
      const [x1, y1, x2, y2] = [points[j], points[j + 1], points[i], points[i + 1]];
      nearest = min(nearest, toSegment(x, y, x1, y1, x2, y2));
      if (y2 > y !== y1 > y && x < ((x1 - x2) * (y - y2)) / (y1 - y2) + x2) side = -side;
    }
    return side * nearest - radius;
  };
};

/**
 * Returns many points on the smooth curve through `points`. Each point consists of x and y, or of x, y and the line
 * width there if `numbers` is 3.
 */
const smooth = (points, isClosed, numbers = 2) => {
  const count = points.length / numbers;
  const at = (i) => (isClosed ? (i + count) % count : max(0, min(count - 1, i))) * numbers;
  const curve = [];
  for (let i = 0; i < (isClosed ? count : count - 1); i++) {
    for (let t = 0; t < 1; t += 1 / 12) {
      for (let k = 0; k < numbers; k++) {
        const [a, b, c, d] = [-1, 0, 1, 2].map((step) => points[at(i + step) + k]);
        curve.push(b + (t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * b - a - 3 * c + d)))) / 2);
      }
    }
  }
  return isClosed ? curve : [...curve, ...points.slice(-numbers)];
};

/** A smooth closed curve through the points. A point written twice is a corner. */
export const blob = (...points) => poly(0, ...smooth(read(points), true));

/** A stroke along the smooth curve through the points. */
export const thread = (width, ...points) => line(width, ...smooth(read(points), false));

/**
 * A stroke of changing width along the smooth curve through the points. Each point consists of x, y and the width
 * there.
 */
export const tendril = (...points) => limb(...smooth(read(points), false, 3));

/** A stroke along a circle. Angles are in degrees: 0 is right, 90 is down. */
export const arc = (width, x0, y0, radius, from, to) => {
  const middle = ((from + to) / 2 / 180) * PI;
  const half = ((to - from) / 2 / 180) * PI;
  return (x, y) => {
    const turned = atan2(y - y0, x - x0) - middle;
    const away = abs(atan2(sin(turned), cos(turned)));
    if (away <= half) return abs(hypot(x - x0, y - y0) - radius) - width / 2;
    const [u, v] = [hypot(x - x0, y - y0) * cos(away - half), hypot(x - x0, y - y0) * sin(away - half)];
    return hypot(u - radius, v) - width / 2;
  };
};

/** The outline of an eye: two arcs that meet in a point at the left and at the right. */
export const lens = (x, y, half, height) => {
  const radius = (half * half + height * height) / (2 * height);
  return and(disc(x, y + radius - height, radius), disc(x, y - radius + height, radius));
};

export const or =
  (...shapes) =>
  (x, y) =>
    min(...shapes.map((shape) => shape(x, y)));

export const and =
  (...shapes) =>
  (x, y) =>
    max(...shapes.map((shape) => shape(x, y)));

export const cut =
  (shape, ...holes) =>
  (x, y) =>
    max(shape(x, y), ...holes.map((hole) => -hole(x, y)));

/** Enlarges the shape on all sides. `cut(back, grow(front, 1))` leaves a gap of 1 between two shapes. */
export const grow = (shape, by) => (x, y) => shape(x, y) - by;

/** Draws the outline as a band, half of which lies outside the shape. */
export const rim = (shape, width) => (x, y) => abs(shape(x, y)) - width / 2;

/** Turns the shape clockwise around the point. */
export const turn = (shape, degrees, x0, y0) => {
  const c = cos((degrees * PI) / 180);
  const s = sin((degrees * PI) / 180);
  return (x, y) => shape(x0 + (x - x0) * c + (y - y0) * s, y0 - (x - x0) * s + (y - y0) * c);
};

/** Scales the shape around the origin, then moves it. */
export const move =
  (shape, dx, dy, scaleX = 1, scaleY = scaleX) =>
  (x, y) =>
    shape((x - dx) / scaleX, (y - dy) / scaleY) * min(scaleX, scaleY);

/** Mirrors the shape from left to right at the vertical line x0. */
export const flip = (shape, x0) => (x, y) => shape(2 * x0 - x, y);

/** Mirrors the shape from top to bottom at the horizontal line y0. */
export const flop = (shape, y0) => (x, y) => shape(x, 2 * y0 - y);

/** Slants the shape to the right. `by` is the shift per unit of height above y0. */
export const slant = (shape, by, y0) => (x, y) => shape(x + (y - y0) * by, y) / hypot(1, by);

export const ring = (shape, count, x0, y0) =>
  or(...Array.from({ length: count }, (_, i) => turn(shape, (360 / count) * i, x0, y0)));

/** Moves and scales shapes from a canvas of `from` units, so that together they fill a square canvas of `to` units. */
export const fitted = (from, to, ...shapes) => {
  const whole = or(...shapes);
  let [left, top, right, bottom] = [from, from, 0, 0];
  for (let y = 0; y <= from; y += from / 200) {
    for (let x = 0; x <= from; x += from / 200) {
      if (whole(x, y) >= 0) continue;
      [left, top, right, bottom] = [min(left, x), min(top, y), max(right, x), max(bottom, y)];
    }
  }
  const scale = to / max(right - left, bottom - top);
  const [dx, dy] = [(to - (left + right) * scale) / 2, (to - (top + bottom) * scale) / 2];
  return shapes.map((shape) => move(shape, dx, dy, scale));
};
