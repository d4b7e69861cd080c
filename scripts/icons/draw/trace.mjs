import { toCurves } from './curves.mjs';

const { ceil, max, min, round, SQRT2 } = Math;

const BLOCK = 8;

/**
 * Returns the distance from the shape's outline for each point of a fine grid. To save time, computes only one distance
 * for a whole square of points if the square is far from the outline.
 */
const sample = (shape, step, columns, rows) => {
  const values = new Float64Array((columns + 1) * (rows + 1)).fill(1e-9);
  const reach = (BLOCK / 2 + 1) * step * SQRT2 * 1.3;
  for (let top = 1; top < rows; top += BLOCK) {
    for (let left = 1; left < columns; left += BLOCK) {
      const middle = shape((left - 1 + BLOCK / 2) * step, (top - 1 + BLOCK / 2) * step);
      for (let j = top; j < min(top + BLOCK, rows); j++) {
        for (let i = left; i < min(left + BLOCK, columns); i++) {
          const value = Math.abs(middle) > reach ? middle : shape((i - 1) * step, (j - 1) * step);
          values[j * (columns + 1) + i] = value || 1e-9;
        }
      }
    }
  }
  return values;
};

const getStep = (width, height) => min(0.1, max(width, height) / 240);

/**
 * Icons consist of lines and curves that follow the edge of a shape. Returns how far these may be from the exact edge.
 */
const getTolerance = (...size) => getStep(...size) / 3;

/**
 * Returns where an icon's outline crosses the line between two points, as a number from 0 (first point) to 1 (last
 * point). `read` receives such a number, and returns the distance from the outline there. The distance is negative
 * inside the icon.
 */
const cross = (read, first, last) => {
  let [from, to, low, high] = [0, 1, first, last];
  let place = low / (low - high);
  for (let round = 0; round < 4; round++) {
    const value = read(place);
    if (value < 0 === low < 0) [from, low] = [place, value];
    else [to, high] = [place, value];
    if (low === high) break;
    place = from + ((to - from) * low) / (low - high);
  }
  return place;
};

/** Returns each outline of the shape as a list of points. The outlines of holes run in the opposite direction. */
const findOutlines = (shape, width, height) => {
  const step = getStep(width, height);
  const [columns, rows] = [ceil(width / step) + 2, ceil(height / step) + 2];
  const values = sample(shape, step, columns, rows);
  const at = (i, j) => values[j * (columns + 1) + i];
  const crossings = new Map();
  const next = new Map();

  // Stores where the outline crosses the line between two neighbouring points of the grid, and returns a number that
  // identifies this line. `down` is 1 for vertical lines and 0 for horizontal ones.
  const crossing = ([i, j, down]) => {
    const key = (j * (columns + 1) + i) * 2 + down;
    const along = cross(
      (part) => shape((i - 1 + (down ? 0 : part)) * step, (j - 1 + (down ? part : 0)) * step),
      at(i, j),
      at(i + 1 - down, j + down),
    );
    const [x, y] = [(i - 1 + (down ? 0 : along)) * step, (j - 1 + (down ? along : 0)) * step];
    crossings.set(key, [min(width, max(0, x)), min(height, max(0, y))]);
    return key;
  };

  for (let j = 0; j < rows; j++) {
    for (let i = 0; i < columns; i++) {
      const inside = [at(i, j) < 0, at(i + 1, j) < 0, at(i + 1, j + 1) < 0, at(i, j + 1) < 0];
      const edges = [
        [i, j, 0],
        [i + 1, j, 1],
        [i, j + 1, 0],
        [i, j, 1],
      ];
      const entries = [0, 1, 2, 3].filter((k) => !inside[k] && inside[(k + 1) % 4]);
      for (let k = 0; k < 4; k++) {
        if (!inside[k] || inside[(k + 1) % 4]) continue;
        next.set(crossing(edges[k]), crossing(edges[entries.length > 1 ? (k + 3) % 4 : entries[0]]));
      }
    }
  }

  const outlines = [];
  while (next.size) {
    const points = [];
    let key = next.keys().next().value;
    while (next.has(key)) {
      points.push(crossings.get(key));
      const following = next.get(key);
      next.delete(key);
      key = following;
    }
    if (points.length >= 8) outlines.push(points);
  }
  return outlines;
};

/**
 * Returns the outlines of a shape as lists of corners. Each corner consists of its position and the curve handles
 * towards the previous and the next corner.
 */
export const outline = (shape, ...size) =>
  findOutlines(shape, ...size).map((points) => {
    const parts = toCurves(points, getTolerance(...size));
    return parts.map((part, place) => {
      const [x, y] = part[0];
      const [, , arriving = part[0]] = parts.at(place - 1);
      const leaving = part.length > 2 ? part[1] : part[0];
      return [x, y, ...[arriving, leaving].flatMap((handle) => [handle[0] - x, handle[1] - y])];
    });
  });

/**
 * Converts an outline to the path data of an SVG. Coordinates are relative to the previous point, and rounded to
 * multiples of 0.02.
 */
const write = (parts) => {
  // Round coordinates to multiples of 0.02, and return them in hundredths. Without the added 0.01, floating-point
  // errors could cause equal coordinates to be rounded differently.
  const inHundredths = (point) => point.map((side) => round(side * 50 + 0.01) * 2);
  let last = inHundredths(parts[0][0]);
  let command = '';
  const steps = parts.map(([, ...points]) => {
    const next = points.length > 1 ? 'c' : 'l';
    const numbers = points.map(inHundredths).flatMap(([x, y]) => [x - last[0], y - last[1]]);
    last = inHundredths(points.at(-1));
    const text = numbers.map((number) => number / 100).join(' ');
    const isNew = next !== command;
    command = next;
    return `${isNew ? next : ' '}${text}`;
  });
  return `M${inHundredths(parts[0][0])
    .map((side) => side / 100)
    .join(' ')}${steps.join('')}z`;
};

/** Returns the path data of a shape. Holes run in the opposite direction, so both fill rules of SVG leave them open. */
export const trace = (shape, ...size) =>
  findOutlines(shape, ...size)
    .map((points) => write(toCurves(points, getTolerance(...size))))
    .join('')
    .replace(/(?<![\d.])0\./g, '.')
    .replace(/ -/g, '-');
