/*
 * Produces a short film as a playlist, a head and numbered parts, and a poster of the same scene.
 * For each moment, the scene gives the positions of its discs and draws them as blocks, which
 * become H.264 pictures and then an MP4 part.
 */
import { encodePng } from '../pictures/png';
import { type Block, changedPicture, keyPicture } from './h264';
import { filmHead, filmPart } from './mp4';
import { discsAt, drawBlocks, height, size, tintAt, width } from './scene';

const PER_SECOND = 12;
const PART_SECONDS = 4;
const PARTS = 6;
const LENGTH = PARTS * PART_SECONDS;

export const playlist = [
  '#EXTM3U',
  '#EXT-X-VERSION:7',
  `#EXT-X-TARGETDURATION:${PART_SECONDS}`,
  '#EXT-X-PLAYLIST-TYPE:VOD',
  '#EXT-X-MAP:URI="head.mp4"',
  ...Array.from({ length: PARTS }, (_, number) => `#EXTINF:${PART_SECONDS},\npart-${number}.m4s`),
  '#EXT-X-ENDLIST',
  '',
].join('\n');

export const drawHead = () => filmHead(size);

const drawn: Buffer[] = [];

/**
 * Returns a part of the short film that replaces all videos of matches. Each part is drawn at its first request and
 * then kept, because drawing takes a moment.
 */
export function filmPartAt(number: number): Buffer | undefined {
  if (number >= PARTS) return undefined;
  drawn[number] ??= drawPart(number);
  return drawn[number];
}

/**
 * Part 2 starts at second 8, so its picture 6 shows second 8.5. Each part has 48 pictures: a
 * complete one and 47 with changes.
 */
function drawPart(number: number): Buffer {
  const discsOf = (picture: number) => discsAt(number * PART_SECONDS + picture / PER_SECOND, LENGTH);
  // Without `touched`, no block is undefined, so the filter only narrows the type.
  const first = drawBlocks(discsOf(0)).filter((block): block is Block => block !== undefined);
  const others = Array.from({ length: PER_SECOND * PART_SECONDS - 1 }, (_, index) => {
    // Includes the discs' earlier positions, because the grass that they uncover must be drawn
    // again too.
    const [before, now] = [discsOf(index), discsOf(index + 1)];
    return changedPicture(drawBlocks(now, [...before, ...now]), index + 1);
  });
  return filmPart([keyPicture(first), ...others], { number, perSecond: PER_SECOND });
}

export function drawPoster(): Buffer {
  const discs = discsAt(1, LENGTH);
  const byte = (value: number) => Math.min(255, Math.max(0, Math.round(value)));
  return encodePng(width, height, (x, y) => {
    const [light, blue, red] = tintAt(x, y, discs);
    // Converts video colours to RGB: brightness 16 becomes 0, and 235 becomes about 255.
    const white = 1.164 * (light - 16);
    return [
      byte(white + 1.596 * (red - 128)),
      byte(white - 0.392 * (blue - 128) - 0.813 * (red - 128)),
      byte(white + 2.017 * (blue - 128)),
      255,
    ];
  });
}
