const { abs, hypot, max, min } = Math;

const minus = ([x1, y1], [x2, y2]) => [x1 - x2, y1 - y2];
const along = ([x, y], [dx, dy], length) => [x + dx * length, y + dy * length];
const dot = ([x1, y1], [x2, y2]) => x1 * x2 + y1 * y2;
const unit = ([x, y]) => {
  const length = hypot(x, y) || 1;
  return [x / length, y / length];
};

/** Where the outline turns more sharply than this, it has a corner: the cosine of a quarter of a right angle. */
const STRAIGHT_ON = 0.92;
/** How many points to each side tell its direction: fewer would see the grid, more would round small corners. */
const REACH = 3;
/** In tolerances. */
const LONGEST_TIP = 3;
/** In tolerances: a curve that is off by more won't get there by moving its points' places. */
const HOPELESS = 6;
const ROUNDS = 8;

const pointOf = ([a, b, c, d], t) => {
  const s = 1 - t;
  const [i, j, k, l] = [s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t];
  return [i * a[0] + j * b[0] + k * c[0] + l * d[0], i * a[1] + j * b[1] + k * c[1] + l * d[1]];
};

/** The handles with which a curve of the given directions passes closest to the points, in the sense of least squares. */
const getCurve = (points, places, start, end) => {
  const [first, last] = [points[0], points.at(-1)];
  let [c00, c01, c11, x0, x1] = [0, 0, 0, 0, 0];
  points.forEach((point, i) => {
    const t = places[i];
    const s = 1 - t;
    const [b1, b2] = [3 * s * s * t, 3 * s * t * t];
    const [a0, a1] = [start.map((side) => side * b1), end.map((side) => side * b2)];
    const rest = minus(point, pointOf([first, first, last, last], t));
    c00 += dot(a0, a0);
    c01 += dot(a0, a1);
    c11 += dot(a1, a1);
    x0 += dot(a0, rest);
    x1 += dot(a1, rest);
  });
  const determinant = c00 * c11 - c01 * c01;
  const span = hypot(...minus(last, first));
  let [left, right] = [(x0 * c11 - x1 * c01) / determinant, (c00 * x1 - c01 * x0) / determinant];
  if (!(min(left, right) > span / 1000) || max(left, right) > 3 * span) [left, right] = [span / 3, span / 3];
  return [first, along(first, start, left), along(last, end, right), last];
};

/** Moves each place towards where the curve comes closest to its point. */
const improve = (curve, points, places) =>
  places.map((t, i) => {
    const [a, b, c, d] = curve;
    const s = 1 - t;
    const off = minus(pointOf(curve, t), points[i]);
    const [u, v, w] = [minus(b, a), minus(c, b), minus(d, c)];
    const first = [0, 1].map((k) => 3 * (s * s * u[k] + 2 * s * t * v[k] + t * t * w[k]));
    const second = [0, 1].map((k) => 6 * (s * (v[k] - u[k]) + t * (w[k] - v[k])));
    const slope = dot(first, first) + dot(off, second);
    return slope ? min(1, max(0, t - dot(off, first) / slope)) : t;
  });

const getPlaces = (points) => {
  const lengths = points.map((point, i) => (i ? hypot(...minus(point, points[i - 1])) : 0));
  let sum = 0;
  const sums = lengths.map((length) => (sum += length));
  return sums.map((length) => length / sum);
};

const isLine = (points, tolerance) => {
  const [first, last] = [points[0], points.at(-1)];
  const [dx, dy] = unit(minus(last, first));
  return (
    (dx || dy) &&
    points.every((point) => {
      const [x, y] = minus(point, first);
      return abs(x * dy - y * dx) < tolerance;
    })
  );
};

/** Curves and lines through the points, within the tolerance. They leave and arrive in the given directions. */
const fitAll = (points, start, end, tolerance) => {
  const [first, last] = [points[0], points.at(-1)];
  if (points.length < 3 || isLine(points, tolerance)) return [[first, last]];

  let places = getPlaces(points);
  let worst = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const curve = getCurve(points, places, start, end);
    const errors = points.map((point, i) => hypot(...minus(point, pointOf(curve, places[i]))));
    const error = max(...errors);
    if (error < tolerance) return [curve];
    worst = errors.indexOf(error);
    if (error > HOPELESS * tolerance) break;
    places = improve(curve, points, places);
  }
  const middle = min(points.length - 2, max(1, worst));
  const reach = min(REACH, middle, points.length - 1 - middle);
  const direction = unit(minus(points[middle - reach], points[middle + reach]));
  return [
    ...fitAll(points.slice(0, middle + 1), start, direction, tolerance),
    ...fitAll(
      points.slice(middle),
      direction.map((side) => -side),
      end,
      tolerance,
    ),
  ];
};

/** Where two lines meet that are given by two points each. */
const meet = ([a, b], [c, d]) => {
  const [u, v] = [minus(b, a), minus(d, c)];
  const cross = u[0] * v[1] - u[1] * v[0];
  const [x, y] = minus(c, a);
  return cross ? along(a, u, (x * v[1] - y * v[0]) / cross) : b;
};

/** A closed outline of many points as lines (two points) and curves (with two handles between). */
export const toCurves = (points, tolerance) => {
  const count = points.length;
  const at = (i) => points[(i + count) % count];
  const turns = points.map((_, i) =>
    dot(unit(minus(at(i), at(i - REACH))), unit(minus(at(i + REACH), at(i)))),
  );
  const isSharpest = (i) =>
    turns[i] < STRAIGHT_ON &&
    Array.from({ length: 2 * REACH + 3 }, (_, step) => turns[(i + step - REACH - 1 + count) % count]).every(
      (turn) => turns[i] <= turn,
    );

  /** The grid cuts corners off: they are put back where their sides would meet. What is cut off more is round. */
  const corners = new Map();
  points.forEach((point, i) => {
    if (!isSharpest(i)) return;
    const tip = meet([at(i - 2 * REACH), at(i - 2)], [at(i + 2 * REACH), at(i + 2)]);
    if (hypot(...minus(tip, point)) < LONGEST_TIP * tolerance) corners.set(i, tip);
  });

  const [anywhere = 0] = corners.keys();
  const ends = corners.size > 1 ? [...corners.keys()] : [anywhere, anywhere + (count >> 1)];
  return ends.flatMap((from, place) => {
    const to = ends[place + 1] ?? ends[0] + count;
    const [first, last] = [corners.get(from), corners.get(to % count)];
    // Beside a corner lies its cut.
    const [start, stop] = [first ? from + 2 : from + 1, last ? to - 1 : to];
    const inner = Array.from({ length: max(0, stop - start) }, (_, step) => at(start + step));
    const section = [first ?? at(from), ...inner, last ?? at(to)];
    const reach = min(REACH, section.length - 1);
    const leaving = minus(section[reach], first ?? at(from - REACH));
    const arriving = minus(section.at(-1 - reach), last ?? at(to + REACH));
    return fitAll(section, unit(leaving), unit(arriving), tolerance);
  });
};
