import { BitWriter } from './bits';

/** The width and height of a block in pixels. Pictures consist of blocks. */
export const BLOCK = 16;

/** The uncompressed colours of a block: 256 bytes of brightness, then 64 of blue and 64 of red. */
export type Block = Uint8Array;

export interface FilmSize {
  columns: number;
  rows: number;
  /** The number of pixel rows to cut off at the lower edge of each picture. */
  cut: number;
}

const [BASELINE, COMPATIBLE, LEVEL] = [66, 0xc0, 30];
const [PICTURE, KEY_PICTURE, SEQUENCE_SETTINGS, PICTURE_SETTINGS] = [0x61, 0x65, 0x67, 0x68];
/**
 * In H.264 videos, the number 5 marks a picture that only contains changes to the previous one. 7 marks a picture that
 * doesn't depend on others.
 */
const [CHANGES, WHOLE] = [5, 7];
const [PLAIN_BLOCK, PLAIN_BLOCK_AMONG_CHANGES] = [25, 30];
const NUMBERED_TO = 16;

/**
 * Returns one unit of an H.264 video, such as a picture. The bytes 0, 0, 1 mark the start of a unit, so a 3 is inserted
 * wherever the content could be mistaken for such a mark.
 */
function unit(type: number, content: Uint8Array): Uint8Array {
  const bytes = [type];
  let zeros = 0;
  for (const byte of content) {
    if (zeros === 2 && byte <= 3) {
      bytes.push(3);
      zeros = 0;
    }
    bytes.push(byte);
    zeros = byte === 0 ? zeros + 1 : 0;
  }
  return Uint8Array.from(bytes);
}

export const sequenceSettings = ({ columns, rows, cut }: FilmSize) =>
  unit(
    SEQUENCE_SETTINGS,
    new BitWriter()
      .fixed(BASELINE, 8)
      .fixed(COMPATIBLE, 8)
      .fixed(LEVEL, 8)
      // These numbers mean: settings with the id 0, picture numbers below 16, pictures stored in the order in which
      // they are shown, and each picture based on the previous one.
      .short(0, 0, 2, 1)
      .flags(0)
      .short(columns - 1, rows - 1)
      .flags(1, 1, 1)
      .short(0, 0, 0, cut / 2)
      .flags(0)
      .end(),
  );

export const pictureSettings = unit(
  PICTURE_SETTINGS,
  new BitWriter().short(0, 0).flags(0, 0).short(0, 0, 0).flags(0, 0, 0).short(0, 0, 0).flags(1, 0, 0).end(),
);

/** Returns a complete picture of an H.264 video, not only what has changed since the previous picture. */
export function keyPicture(blocks: readonly Block[]): Uint8Array {
  const writer = new BitWriter().short(0, WHOLE, 0).fixed(0, 4).short(0).flags(0, 0).short(0, 1);
  for (const block of blocks) writer.short(PLAIN_BLOCK).raw(block);
  return unit(KEY_PICTURE, writer.end());
}

/**
 * Writes only the blocks that differ from the previous picture. `number` is 1 for the first picture after a complete
 * one, 2 for the next, and so on.
 */
export function changedPicture(blocks: readonly (Block | undefined)[], number: number): Uint8Array {
  const writer = new BitWriter()
    .short(0, CHANGES, 0)
    .fixed(number % NUMBERED_TO, 4)
    .flags(0, 0, 0)
    .short(0, 1);
  let same = 0;
  for (const block of blocks) {
    if (block) writer.short(same, PLAIN_BLOCK_AMONG_CHANGES).raw(block);
    same = block ? 0 : same + 1;
  }
  if (same > 0) writer.short(same);
  return unit(PICTURE, writer.end());
}
