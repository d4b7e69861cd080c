/*
 * Draws a football pitch with moving players and a ball, directly in the colour format of the
 * video. `discsAt` computes all positions from the time alone, so any picture can be drawn without
 * the ones before it. `tintAt` then lays the discs over the pitch pixel by pixel, and `drawBlocks`
 * collects these colours into blocks for the encoder.
 */
import { BLOCK, type Block, type FilmSize } from './h264';

/**
 * A colour as video files store it: its brightness, and how much its blue and its red differ from the brightness. 128
 * means no difference.
 */
type Tint = readonly [light: number, blue: number, red: number];

/**
 * Gives 320 by 180 pixels: 12 rows of blocks are 192 pixels high, and 12 of them are cut off.
 */
export const size: FilmSize = { columns: 20, rows: 12, cut: 12 };
export const [width, height] = [size.columns * BLOCK, size.rows * BLOCK - size.cut];

const GRASS: Tint = [106, 104, 98];
const MOWN_GRASS: Tint = [117, 103, 97];
const LINE: Tint = [205, 122, 122];
const HOME: Tint = [82, 90, 226];
const AWAY: Tint = [98, 214, 98];
const BALL: Tint = [235, 128, 128];
const SHADOW: Tint = [60, 118, 116];

/**
 * At whole pixels, straight lines become one pixel wide. The tolerance is for the circle, whose
 * distances are rarely whole numbers.
 */
const near = (value: number, index: number) => Math.abs(value - index) < 0.9;

function pitchAt(x: number, y: number): Tint {
  // Distances from the centre make the pitch symmetrical, so each condition below draws a line in
  // both halves.
  const [across, down] = [Math.abs(x - width / 2), Math.abs(y - height / 2)];
  const [goalLine, sideLine] = [width / 2 - 10, height / 2 - 8];
  const inField = across < goalLine + 1 && down < sideLine + 1;
  const isLine =
    near(across, goalLine) ||
    near(down, sideLine) ||
    near(across, 0) ||
    near(Math.hypot(across, down), 28) ||
    (near(across, goalLine - 48) && down < 48) ||
    (near(down, 48) && across > goalLine - 48);
  if (inField && isLine) return LINE;
  return Math.floor(x / 20) % 2 === 0 ? GRASS : MOWN_GRASS;
}

interface Disc {
  x: number;
  y: number;
  radius: number;
  tint: Tint;
}

const PLAYERS = 12;

/** Returns the positions of the players and the ball. All movements repeat after `period` seconds. */
export function discsAt(time: number, period: number): Disc[] {
  // Players move at one, two or three times this angle. Whole factors bring them back to their
  // start after a period.
  const turn = (2 * Math.PI * time) / period;
  const players = Array.from({ length: PLAYERS }, (_, index): Disc => {
    const [column, row] = [index % 4, Math.floor(index / 4)];
    return {
      x: 62 + column * 66 + 24 * Math.sin(turn * (1 + (index % 3)) + index * 2),
      y: 42 + row * 48 + 15 * Math.cos(turn * (1 + (index % 2)) + index * 3),
      radius: 4.5,
      tint: index % 2 === 0 ? HOME : AWAY,
    };
  });
  // There are 12 passes per period. As 5 and 12 have no common divisor, the ball visits every
  // player once (0, 5, 10, 3 and so on) before it returns to the first.
  const passes = (time / period) * PLAYERS;
  const [from, to] = [Math.floor(passes), Math.floor(passes) + 1].map(
    (pass) => players[(pass * 5) % PLAYERS],
  );
  // The ball stays with a player for the first 45% of a pass, then flies. At 72.5%, it is halfway.
  const flight = Math.max(0, ((passes % 1) - 0.45) / 0.55);
  const ball = (first = 0, second = 0) => first + (second - first) * flight;
  // Later discs cover earlier ones, so shadows come first and the ball last.
  return [
    ...players.map((player) => ({ ...player, x: player.x + 1.5, y: player.y + 2.5, tint: SHADOW })),
    ...players,
    { x: ball(from?.x, to?.x) + 5, y: ball(from?.y, to?.y) + 3, radius: 2.4, tint: BALL },
  ];
}

/**
 * The margin of one pixel exceeds the soft edge in `tintAt`, which extends half a pixel beyond the
 * radius.
 */
const reaches = ({ x, y, radius }: Disc, left: number, top: number, span: number) =>
  x + radius + 1 > left &&
  x - radius - 1 < left + span &&
  y + radius + 1 > top &&
  y - radius - 1 < top + span;

export function tintAt(x: number, y: number, discs: readonly Disc[]): Tint {
  let tint = pitchAt(x, y);
  for (const disc of discs) {
    // Softens the edge: with a radius of 4.5, a pixel is fully covered at distance 4, half at 4.5
    // and not at all at 5.
    const cover = Math.min(1, Math.max(0, disc.radius + 0.5 - Math.hypot(x - disc.x, y - disc.y)));
    if (cover === 0) continue;
    const [light, blue, red] = tint;
    const mix = (under: number, over: number) => under + (over - under) * cover;
    tint = [mix(light, disc.tint[0]), mix(blue, disc.tint[1]), mix(red, disc.tint[2])];
  }
  return tint;
}

/**
 * Draws one frame of the video of a match, in blocks of 16 by 16 pixels. The discs are the players and the ball. With
 * `touched`, draws only the blocks that overlap one of these discs.
 */
export function drawBlocks(discs: readonly Disc[], touched?: readonly Disc[]): (Block | undefined)[] {
  return Array.from({ length: size.columns * size.rows }, (_, index) => {
    const left = (index % size.columns) * BLOCK;
    const top = Math.floor(index / size.columns) * BLOCK;
    if (touched && !touched.some((disc) => reaches(disc, left, top, BLOCK))) return undefined;
    const here = discs.filter((disc) => reaches(disc, left, top, BLOCK));
    const block = new Uint8Array(384);
    for (let pixel = 0; pixel < 256; pixel += 1) {
      const [x, y] = [pixel % BLOCK, Math.floor(pixel / BLOCK)];
      const [light, blue, red] = tintAt(left + x, top + y, here);
      block[pixel] = light;
      // Blue and red are stored once per 2 by 2 pixels, taken from the upper left one. For x = 6
      // and y = 4, blue goes to byte 275 and red to 339.
      if (x % 2 || y % 2) continue;
      block[256 + (y / 2) * 8 + x / 2] = blue;
      block[320 + (y / 2) * 8 + x / 2] = red;
    }
    return block;
  });
}
