const { abs, hypot, max, min } = Math;

const minus = ([x1, y1], [x2, y2]) => [x1 - x2, y1 - y2];
const along = ([x, y], [dx, dy], length) => [x + dx * length, y + dy * length];
const dot = ([x1, y1], [x2, y2]) => x1 * x2 + y1 * y2;
const unit = ([x, y]) => {
  const length = hypot(x, y) || 1;
  return [x / length, y / length];
};

/** The cosine of about 23°. If an outline turns by more than this angle at a point, it has a corner there. */
const STRAIGHT_ON = 0.92;
/**
 * The outline's direction at a point is computed from this many neighbouring points. With fewer, small irregularities
 * would count as corners. With more, small corners would become round.
 */
const REACH = 3;
/**
 * Corners lose their tips when the points of an outline are computed. Tips are added again if they are shorter than
 * this many times `tolerance`, the allowed drawing error.
 */
const LONGEST_TIP = 3;
/**
 * A curve that misses a point of the outline by more than `tolerance`, the allowed drawing error, is adjusted. If it
 * misses by more than `HOPELESS * tolerance`, it is replaced by two shorter curves immediately.
 */
const HOPELESS = 6;
const ROUNDS = 8;
/**
 * The cosine of about 2°. If the directions of two lines differ by less than this angle, users don't see a corner
 * between them.
 */
const KINK_FREE = 0.9995;
/**
 * A straight line can replace a curve if no point of the curve is further than `FLATNESS * tolerance` from the line.
 * `tolerance` is the allowed drawing error.
 */
const FLATNESS = 0.3;
/**
 * A straight part of an outline becomes a line instead of a part of a curve if its length is at least this many times
 * `tolerance`, the allowed drawing error.
 */
const SHORTEST_SIDE = 20;
const STRAIGHTNESS = 0.04;
/**
 * If two straight lines of an icon's outline end close to each other, they are extended until they meet in a sharp
 * corner. The distance may be up to this many times `tolerance`, the allowed drawing error.
 */
const WIDEST_CUT = 6;

const pointOf = ([a, b, c, d], t) => {
  const s = 1 - t;
  const [i, j, k, l] = [s * s * s, 3 * s * s * t, 3 * s * t * t, t * t * t];
  return [i * a[0] + j * b[0] + k * c[0] + l * d[0], i * a[1] + j * b[1] + k * c[1] + l * d[1]];
};

/** Returns the curve with these end directions that is closest to the points (least squares). */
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

/**
 * For each point of an outline, `places` contains a position on the curve that replaces the outline: 0 is the start of
 * the curve, and 1 its end. Moves each position closer to where the curve is nearest to the point.
 */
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
  let sum = 0;
  const sums = points.map((point, i) => (sum += i ? hypot(...minus(point, points[i - 1])) : 0));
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

/** Returns whether a line can replace a flat curve without a visible kink at its ends. */
const isFlat = (points, start, end, tolerance) => {
  const direction = unit(minus(points.at(-1), points[0]));
  return (
    dot(direction, start) > KINK_FREE &&
    -dot(direction, end) > KINK_FREE &&
    isLine(points, FLATNESS * tolerance)
  );
};

/** Returns where to split a curve: near its middle, and where it runs horizontally or vertically, if possible. */
const findMiddle = (points) => {
  const half = points.length >> 1;
  const turnsBack = (i, side) =>
    (points[i][side] - points[i - 1][side]) * (points[i + 1][side] - points[i][side]) <= 0;
  for (let off = 0; off < half / 2; off++) {
    for (const i of [half - off, half + off]) {
      if (i > 0 && i < points.length - 1 && (turnsBack(i, 0) || turnsBack(i, 1))) return i;
    }
  }
  return half;
};

/** Makes almost horizontal and almost vertical directions exactly horizontal or vertical. */
const straighten = (direction) => unit(direction.map((side) => (abs(side) < 0.04 ? 0 : side)));

/** Returns curves and lines that follow the points within the tolerance and have the given directions at their ends. */
const fitAll = (points, start, end, tolerance) => {
  const [first, last] = [points[0], points.at(-1)];
  if (points.length < 3 || isFlat(points, start, end, tolerance)) return [[first, last]];

  let places = getPlaces(points);
  for (let round = 0; round < ROUNDS; round++) {
    const curve = getCurve(points, places, start, end);
    const errors = points.map((point, i) => hypot(...minus(point, pointOf(curve, places[i]))));
    const error = max(...errors);
    if (error < tolerance) return [curve];
    if (error > HOPELESS * tolerance) break;
    places = improve(curve, points, places);
  }
  const middle = findMiddle(points);
  const reach = min(REACH, middle, points.length - 1 - middle);
  const direction = straighten(unit(minus(points[middle - reach], points[middle + reach])));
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

/** Returns where two lines cross. Each line is given by two of its points. */
const meet = ([a, b], [c, d]) => {
  const [u, v] = [minus(b, a), minus(d, c)];
  const cross = u[0] * v[1] - u[1] * v[0];
  const [x, y] = minus(c, a);
  return cross ? along(a, u, (x * v[1] - y * v[0]) / cross) : b;
};

/** Finds the straight parts in a list of points. Returns the indexes of their first and last points. */
const findSides = (points, tolerance) => {
  const sides = [];
  const isStraight = (from, to) => isLine(points.slice(from, to + 1), STRAIGHTNESS * tolerance);
  for (let from = 0; from < points.length - 1; from++) {
    let to = from + 1;
    while (to < points.length && hypot(...minus(points[to], points[from])) < SHORTEST_SIDE * tolerance) to++;
    if (to >= points.length || !isStraight(from, to)) continue;
    while (to + 1 < points.length && isStraight(from, to + 1)) to++;
    sides.push([from, to]);
    from = to - 1;
  }
  return sides;
};

/**
 * Converts the points between two corners of an outline to lines and curves. Each curve begins and ends in the
 * direction of its neighbours.
 */
const fitSection = (points, start, end, tolerance) => {
  const parts = [];
  let [at, leaving] = [0, start];
  for (const [from, to] of findSides(points, tolerance)) {
    const side = [points[from], points[to]];
    const direction = unit(minus(side[1], side[0]));
    const last = parts.at(-1);
    const tip = last && meet(last, side);
    const isNear = (point, most) => hypot(...minus(point, side[0])) < most * tolerance;
    if (tip && isNear(points[at], WIDEST_CUT) && isNear(tip, 3 * WIDEST_CUT)) {
      last[1] = tip;
      side[0] = tip;
    } else if (from > at) {
      const arriving = direction.map((part) => -part);
      parts.push(...fitAll(points.slice(at, from + 1), leaving, arriving, tolerance));
    }
    parts.push(side);
    [at, leaving] = [to, direction];
  }
  if (at < points.length - 1) parts.push(...fitAll(points.slice(at), leaving, end, tolerance));
  return parts;
};

/**
 * Estimates the direction in which a curve leaves its first point. The directions to two later points show how much the
 * curve bends, and the estimate takes this into account.
 */
const leave = (points) => {
  const reach = min(REACH, (points.length - 1) >> 1);
  if (!reach) return minus(points.at(-1), points[0]);
  const [near, far] = [minus(points[reach], points[0]), minus(points[2 * reach], points[0])];
  const ratio = hypot(...near) / (hypot(...far) || 1);
  return along(near, far, -ratio * ratio);
};

/** Converts a closed outline of many points to lines (two points each) and curves (four points each). */
export const toCurves = (points, tolerance) => {
  const count = points.length;
  const at = (i) => points[(i + count) % count];
  const turns = points.map((_, i) =>
    dot(unit(minus(at(i), at(i - REACH))), unit(minus(at(i + REACH), at(i)))),
  );
  /**
   * Returns the angle by which the outline turns at the point with index `i`. Its direction before and after this point
   * is measured between the points that are `near` and `far` steps away.
   */
  const turnAround = (i, near, far) =>
    Math.acos(
      min(1, max(-1, dot(unit(minus(at(i - near), at(i - far))), unit(minus(at(i + far), at(i + near)))))),
    );
  /**
   * Returns true for a sharp corner, where the outline changes its direction at a single point. At a rounded corner,
   * the direction changes evenly over several points.
   */
  const isSudden = (i) => {
    const turn = turnAround(i, 1, 2);
    return turn > Math.PI / 4 || turn > 0.7 * turnAround(i, 2, 4);
  };
  const isSharpest = (i) =>
    turns[i] < STRAIGHT_ON &&
    Array.from({ length: 2 * REACH + 3 }, (_, step) => turns[(i + step - REACH - 1 + count) % count]).every(
      (turn) => turns[i] <= turn,
    ) &&
    isSudden(i);

  /**
   * The exact tips of the outline's sharp corners. The items of `points` are only near them, so the two sides of a
   * corner are extended until they meet. The key is the index of the nearest item.
   */
  const corners = new Map();
  points.forEach((point, i) => {
    if (!isSharpest(i)) return;
    const tip = meet([at(i - REACH), at(i - 1)], [at(i + REACH), at(i + 1)]);
    if (hypot(...minus(tip, point)) < LONGEST_TIP * tolerance) corners.set(i, tip);
  });

  const heights = points.map(([, y]) => y);
  const [top, bottom] = [min(...heights), max(...heights)].map((height) => heights.indexOf(height));
  const [only = top] = corners.keys();
  const opposite = corners.size ? only + (count >> 1) : bottom + (bottom < top ? count : 0);
  const ends = corners.size > 1 ? [...corners.keys()] : [only, opposite];
  return ends.flatMap((from, place) => {
    const to = ends[place + 1] ?? ends[0] + count;
    const [first, last] = [corners.get(from), corners.get(to % count)];
    // The outline is slightly rounded at its sharp corners. Leave out the points next to such a corner, so that it
    // becomes sharp again.
    const [start, stop] = [first ? from + 2 : from + 1, last ? to - 1 : to];
    const inner = Array.from({ length: max(0, stop - start) }, (_, step) => at(start + step));
    const section = [first ?? at(from), ...inner, last ?? at(to)];
    const leaving = first ? leave(section) : minus(at(from + REACH), at(from - REACH));
    const arriving = last ? leave(section.toReversed()) : minus(at(to - REACH), at(to + REACH));
    return fitSection(section, unit(leaving), unit(arriving), tolerance);
  });
};
