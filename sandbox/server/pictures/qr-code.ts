import { toQR } from 'toqr';
import { type Colour, encodePng } from './png';

const DOT = 8;
/** The width of the white border, in dots. Cameras need it. */
const EDGE = 4;
const BLACK: Colour = [0, 0, 0, 255];
const WHITE: Colour = [255, 255, 255, 255];

export function drawQrCode(text: string): Buffer {
  const dots = toQR(text);
  const width = Math.sqrt(dots.length);
  const isBlack = (x: number, y: number) => x >= 0 && y >= 0 && x < width && y < width && dots[y * width + x];
  const size = (width + 2 * EDGE) * DOT;
  const dotAt = (pixel: number) => Math.floor(pixel / DOT) - EDGE;
  return encodePng(size, size, (x, y) => (isBlack(dotAt(x), dotAt(y)) ? BLACK : WHITE));
}
