import { BLOCK, type FilmSize, pictureSettings, sequenceSettings } from './h264';

type Part = Uint8Array | string | readonly number[];

const TICKS_PER_SECOND = 12_000;
const NO_TURN = [0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000];

/** Writes numbers with four bytes each. */
const words = (...values: number[]) => {
  const buffer = Buffer.alloc(values.length * 4);
  values.forEach((value, index) => {
    buffer.writeUInt32BE(value, index * 4);
  });
  return buffer;
};

const halves = (...values: number[]) => values.flatMap((value) => [value >> 8, value & 255]);
const zeros = (count: number) => new Uint8Array(count);

function box(type: string, ...parts: Part[]): Buffer {
  const content = parts.map((part) => Buffer.from(part as Uint8Array));
  const length = content.reduce((sum, part) => sum + part.length, 8);
  return Buffer.concat([words(length), Buffer.from(type, 'latin1'), ...content]);
}

/** Returns the first part of an MP4 file. It describes the video, for example its width and height. */
export function filmHead(size: FilmSize): Buffer {
  const [width, height] = [size.columns * BLOCK, size.rows * BLOCK - size.cut];
  const sequence = sequenceSettings(size);
  const settings = box(
    'avcC',
    [1, ...sequence.subarray(1, 4), 0xff, 0xe1],
    ...[halves(sequence.length), sequence, [1], halves(pictureSettings.length), pictureSettings],
  );
  const picture = box(
    'avc1',
    ...[zeros(6), halves(1), zeros(16), halves(width, height), words(0x480000, 0x480000, 0)],
    ...[halves(1), zeros(32), halves(24, 0xffff), settings],
  );
  const table = box(
    'stbl',
    ...[box('stsd', words(0, 1), picture), box('stts', words(0, 0)), box('stsc', words(0, 0))],
    ...[box('stsz', words(0, 0, 0)), box('stco', words(0, 0))],
  );
  const media = box(
    'mdia',
    box('mdhd', words(0, 0, 0, TICKS_PER_SECOND, 0, 0x55c40000)),
    box('hdlr', words(0, 0), Buffer.from('vide'), zeros(13)),
    box(
      'minf',
      box('vmhd', words(1, 0, 0)),
      box('dinf', box('dref', words(0, 1), box('url ', words(1)))),
      table,
    ),
  );
  const track = box(
    'trak',
    box('tkhd', words(3, 0, 0, 1, 0, 0, 0, 0, 0, 0, ...NO_TURN, width << 16, height << 16)),
    media,
  );
  const film = box(
    'moov',
    box(
      'mvhd',
      words(0, 0, 0, TICKS_PER_SECOND, 0, 0x10000, 0x1000000, 0, 0, ...NO_TURN, ...Array(6).fill(0), 2),
    ),
    track,
    box('mvex', box('trex', words(0, 1, 1, 0, 0, 0))),
  );
  return Buffer.concat([box('ftyp', Buffer.from('iso6'), words(0), Buffer.from('iso6avc1')), film]);
}

/**
 * Returns one part of the video that is shown for all matches. `pictures` must begin with a key frame (a complete
 * picture), so that users can start the video at any part.
 */
export function filmPart(
  pictures: readonly Uint8Array[],
  { number, perSecond }: { number: number; perSecond: number },
): Buffer {
  const length = TICKS_PER_SECOND / perSecond;
  const samples = pictures.map((picture) => Buffer.concat([words(picture.length), picture]));
  const headWith = (dataAt: number) =>
    box(
      'moof',
      box('mfhd', words(0, number + 1)),
      box(
        'traf',
        box('tfhd', words(0x20000, 1)),
        box('tfdt', words(0, number * pictures.length * length)),
        box(
          'trun',
          words(0x701, samples.length, dataAt),
          // Mark the first picture as a key frame, which video players can show by itself. The others only contain what
          // has changed since the previous picture.
          ...samples.map((sample, index) =>
            words(length, sample.length, index === 0 ? 0x2000000 : 0x1010000),
          ),
        ),
      ),
    );
  return Buffer.concat([headWith(headWith(0).length + 8), box('mdat', ...samples)]);
}
