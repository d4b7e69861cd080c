import { animation, ellipse, group, type Keyframe, moving, rgb, soft, still } from './lottie';

const rest = [85.321, 85.321];
const peak = [125.164, 125.164];

const dark = rgb('#1A1A1A');
const grey = rgb('#808080');
const light = rgb('#B3B3B3');

const dot = (x: number, sizes: Keyframe[], greys: Keyframe[]) => ({
  groups: [group([ellipse(6.355, 6.355)], moving(soft, ...greys))],
  placing: { position: still([x, 20]), scale: moving(soft, ...sizes) },
});

/**
 * Five dots in a row, of which one after another becomes dark and larger. Keyframes after the last frame determine how
 * far the last two dots have faded at the end.
 */
export const loading = animation({
  width: 68,
  height: 40,
  framesPerSecond: 25,
  end: 26,
  drawPlaceholder: () => {
    const dots = [13, 23, 34, 45, 55].map((x) => `<circle cx="${x}" cy="20" r="2.7"/>`);
    return `<svg viewBox="0 0 68 40" width="100%" height="100%" fill="gray">${dots.join('')}<animate attributeName="opacity" values="1;.5;1" dur="1s" repeatCount="indefinite"/></svg>`;
  },
  layers: [
    dot(
      13.05,
      [
        [10, rest],
        [15, peak],
        [20, rest],
      ],
      [
        [5, light],
        [10, grey],
        [15, dark],
        [20, grey],
        [25, light],
      ],
    ),
    dot(
      22.93,
      [
        [15, rest],
        [20, peak],
        [25, rest],
      ],
      [
        [0, grey],
        [5, light],
        [15, grey],
        [20, dark],
        [25, grey],
      ],
    ),
    dot(
      34.05,
      [
        [0, peak],
        [5, rest],
        [20, rest],
        [25, peak],
      ],
      [
        [0, dark],
        [5, grey],
        [10, light],
        [15, light],
        [20, grey],
        [25, dark],
      ],
    ),
    dot(
      44.93,
      [
        [0, rest],
        [5, peak],
        [10, rest],
      ],
      [
        [0, grey],
        [5, dark],
        [10, grey],
        [15, light],
        [20, light, { o: { x: 0.333, y: 0 }, i: { x: 0.833, y: 1.289 } }],
        [40, grey],
      ],
    ),
    dot(
      55.05,
      [
        [5, rest],
        [10, peak],
        [15, [86.102, 86.102]],
      ],
      [
        [2, light],
        [5, grey],
        [10, dark],
        [15, grey, { o: { x: 0.333, y: 0 }, i: { x: 0.833, y: 0.711 } }],
        [98, light],
      ],
    ),
  ],
});
