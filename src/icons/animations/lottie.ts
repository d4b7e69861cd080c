// Functions that create the animation format of the Lottie players. The format uses short property names.

/**
 * The corners of a shape, each with the handles of its incoming and outgoing curve. The handles are 0 for straight
 * lines.
 */
export type Outline = [x: number, y: number, inX: number, inY: number, outX: number, outY: number][];

interface Easing {
  o: { x: number; y: number };
  i: { x: number; y: number };
}

export type Keyframe = [frame: number, value: number[], easing?: Easing];
type Property = { a: 0 | 1; k: unknown };

/** The timing of a movement that starts and ends slowly. */
export const soft: Easing = { o: { x: 0.333, y: 0 }, i: { x: 0.667, y: 1 } };
export const even: Easing = { o: { x: 0.167, y: 0.167 }, i: { x: 0.833, y: 0.833 } };

export const still = (value: number | number[] | object): Property => ({ a: 0, k: value });

/** Creates an animated property. `easing` applies between all keyframes, unless a keyframe has its own. */
export const moving = (easing: Easing, ...frames: Keyframe[]): Property => ({
  a: 1,
  k: frames.map(([t, s, own = easing], place) => (place < frames.length - 1 ? { t, s, ...own } : { t, s })),
});

interface Placing {
  position?: Property;
  /** The point of the layer that is placed at `position`. Scaling and rotation are centred on it. */
  anchor?: Property;
  scale?: Property;
  rotation?: Property;
}

const transform = ({ position, anchor, scale, rotation }: Placing) => ({
  p: position ?? still([0, 0]),
  a: anchor ?? still([0, 0]),
  s: scale ?? still([100, 100]),
  r: rotation ?? still(0),
  o: still(100),
});

export const closed = (outline: Outline) => ({
  ty: 'sh',
  ks: still({
    c: true,
    v: outline.map(([x, y]) => [x, y]),
    i: outline.map(([, , x, y]) => [x, y]),
    o: outline.map(([, , , , x, y]) => [x, y]),
  }),
});

export const ellipse = (width: number, height: number, center = [0, 0]) => ({
  ty: 'el',
  s: still([width, height]),
  p: still(center),
});

/** @kept Only unused-suspended-clock.ts uses this function. Other apps need that animation. */
export const bar = (width: number, height: number, center = [0, 0]) => ({
  ty: 'rc',
  s: still([width, height]),
  p: still(center),
  r: still(Math.max(width, height)),
});

/** Groups shapes of one colour. The first group of a layer covers the others. */
export const group = (shapes: object[], color: Property, opacity = still(100), placing: Placing = {}) => ({
  ty: 'gr',
  it: [
    ...shapes,
    { ty: 'fl', c: color, o: opacity, r: 1 },
    { ty: 'tr', ...transform(placing), sk: still(0), sa: still(0) },
  ],
});

export interface Layer {
  groups: object[];
  placing?: Placing;
}

interface Artwork {
  width: number;
  height: number;
  framesPerSecond: number;
  end: number;
  /** The first layer covers the others. */
  layers: Layer[];
  /** Returns an SVG that browsers show until they have loaded the animation library. */
  drawPlaceholder?: () => string;
}

export const animation = ({ width, height, framesPerSecond, end, layers, drawPlaceholder }: Artwork) => ({
  v: '5.12.2',
  fr: framesPerSecond,
  ip: 0,
  op: end,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: layers.map(({ groups, placing = {} }, place) => ({
    ddd: 0,
    ind: place + 1,
    ty: 4,
    sr: 1,
    ks: transform(placing),
    ao: 0,
    shapes: groups,
    ip: 0,
    op: end,
    st: 0,
    bm: 0,
  })),
  markers: [],
  drawPlaceholder,
});

/** Converts a colour such as "#1A1A1A" to numbers between 0 and 1. */
export const rgb = (color: string) => [
  ...[1, 3, 5].map((place) => Number.parseInt(color.slice(place, place + 2), 16) / 255),
  1,
];
