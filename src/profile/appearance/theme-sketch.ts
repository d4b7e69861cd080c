type Corners = [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number];

/** Returns the SVG path of a box with rounded corners. */
const box = (x: number, y: number, width: number, height: number, [a, b, c, d]: Corners) =>
  `M${x + a} ${y}H${x + width - b}a${b} ${b} 0 0 1 ${b} ${b}V${y + height - c}a${c} ${c} 0 0 1 ${-c} ${c}` +
  `H${x + d}a${d} ${d} 0 0 1 ${-d} ${-d}V${y + a}a${a} ${a} 0 0 1 ${a} ${-a}z`;

const hole = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}a${r} ${r} 0 0 0 ${-r} ${r}v${height - 2 * r}a${r} ${r} 0 0 0 ${r} ${r}` +
  `h${width - 2 * r}a${r} ${r} 0 0 0 ${r} ${-r}v${2 * r - height}a${r} ${r} 0 0 0 ${-r} ${-r}z`;

const palettes = {
  light: { card: '#E6E6E6', parts: '#CCCCCC' },
  dark: { card: '#0D0D0D', parts: '#404040' },
} as const;
export type Sketch = keyof typeof palettes;

const tile = (x: number) => box(x, 34, 10, 16, [4, 4, 4, 4]);

/**
 * The shapes of a simplified picture of the app's home page. The left and the right half can have the colours of
 * different themes.
 */
const halves = {
  // The left half extends one point below the right half. Otherwise, a light line would appear between them on phones
  // with a fractional pixel ratio.
  left: {
    card: box(4, 4, 39, 124, [10, 0, 0, 10]),
    parts: box(14, 16, 24, 8, [4, 4, 4, 4]) + tile(14) + tile(28) + box(14, 60, 29, 68, [8, 0, 0, 0]),
  },
  right: {
    card: box(42, 4, 38, 124, [0, 10, 10, 0]),
    parts:
      box(62, 16, 8, 8, [4, 4, 4, 4]) +
      tile(42) +
      tile(56) +
      box(70, 34, 10, 16, [4, 0, 0, 4]) +
      box(42, 60, 28, 68, [0, 8, 0, 0]),
  },
};

/**
 * Returns a simplified picture of the home page. Its left and right half have the colours of the given themes. `frame`
 * is a border around the whole picture, which shows that the user has selected it.
 */
export const sketchOf = (left: Sketch, right: Sketch) => ({
  frame: box(0, 0, 84, 132, [14, 14, 14, 14]) + hole(2, 2, 80, 128, 12),
  shapes: [
    [halves.left.card, palettes[left].card],
    [halves.right.card, palettes[right].card],
    [halves.left.parts, palettes[left].parts],
    [halves.right.parts, palettes[right].parts],
  ] as [path: string, color: `#${string}`][],
});
