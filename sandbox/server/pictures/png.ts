import { crc32, deflateSync } from 'node:zlib';

/** Red, green, blue and opacity, each from 0 to 255. */
export type Colour = readonly [red: number, green: number, blue: number, alpha: number];

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const RGBA = 6;
/** The colour of a pixel is the average of 3 by 3 points in it, which makes edges smooth. */
const SAMPLES = 3;

function chunk(type: string, data: Buffer): Buffer {
  const content = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const check = Buffer.alloc(4);
  check.writeUInt32BE(crc32(content));
  return Buffer.concat([length, content, check]);
}

export function encodePng(width: number, height: number, colourOf: (x: number, y: number) => Colour): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, RGBA], 8);

  const rows = Buffer.alloc(height * (width * 4 + 1));
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) rows.set(colourOf(x, y), y * (width * 4 + 1) + 1 + x * 4);
  }
  const chunks = [chunk('IHDR', header), chunk('IDAT', deflateSync(rows)), chunk('IEND', Buffer.alloc(0))];
  return Buffer.concat([SIGNATURE, ...chunks]);
}

/** Draws a square picture. `paint` returns the colour at a point between 0:0 and 1:1, or undefined for transparent. */
export function drawPng(size: number, paint: (x: number, y: number) => Colour | undefined): Buffer {
  return encodePng(size, size, (column, row) => {
    const sum = [0, 0, 0, 0];
    for (let look = 0; look < SAMPLES * SAMPLES; look += 1) {
      const x = (column + ((look % SAMPLES) + 0.5) / SAMPLES) / size;
      const y = (row + (Math.floor(look / SAMPLES) + 0.5) / SAMPLES) / size;
      const [red, green, blue, alpha] = paint(x, y) ?? [0, 0, 0, 0];
      [red * alpha, green * alpha, blue * alpha, alpha].forEach((part, index) => {
        sum[index] = (sum[index] ?? 0) + part;
      });
    }
    const [red = 0, green = 0, blue = 0, alpha = 0] = sum;
    return [red / (alpha || 1), green / (alpha || 1), blue / (alpha || 1), alpha / SAMPLES ** 2];
  });
}
