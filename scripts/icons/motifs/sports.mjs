// Parts that the icons of several sports share, on a 24×24 canvas.

import {
  box,
  cut,
  disc,
  fitted,
  flip,
  grow,
  limb,
  line,
  move,
  or,
  oval,
  poly,
  rim,
  ring,
  thread,
} from '../draw/shapes.mjs';
import { plus } from './signs.mjs';

/** A colour that is easy to see on the background of each theme. */
export const contrast = { LIGHT: '#333333', DARK: '#F0F1F4' };

/** The width of seams and of gaps between a ball's panels. */
export const GAP = 1.1;

export const ball = disc(12, 12, 9);

const around = (x, y, radius, degrees) => [
  x + radius * Math.cos((degrees * Math.PI) / 180),
  y + radius * Math.sin((degrees * Math.PI) / 180),
];

/**
 * Returns a regular polygon, such as a black patch on a football. `degrees` is the direction of its first corner: 0 is
 * to the right, 90 is down.
 */
export const panel = (corners, x, y, radius, degrees) =>
  poly(
    0.3,
    ...Array.from({ length: corners }, (_, i) => around(x, y, radius, degrees + (360 / corners) * i)).flat(),
  );

export const football = or(
  cut(ball, panel(6, 12, 12, 2.4, 0), ring(panel(6, 12, 4.2, 2.4, 0), 6, 12, 12)),
  rim(disc(12, 12, 8.5), 1),
);

export const basketball = cut(
  ball,
  line(GAP, 12, -2, 12, 26),
  line(GAP, -2, 12, 26, 12),
  rim(disc(1, 12, 6.5), GAP),
  rim(disc(23, 12, 6.5), GAP),
);

export const tennisBall = cut(ball, rim(disc(0, 12, 7.5), GAP));

/** A volleyball: three groups of panels that meet in the centre. */
export const volleyball = cut(
  ball,
  ring(
    or(thread(0.95, 12, 12, 12.6, 7.8, 15, 4, 18, 1.2), thread(0.95, 14.6, 11, 16, 7.7, 19.8, 4.4)),
    3,
    12,
    12,
  ),
);

const seam = or(line(GAP, 12, 8.4, 12, 5), line(GAP, 12, 5, 7.4, 1.6), line(GAP, 12, 5, 16.6, 1.6));

/** A handball: a pentagon surrounded by hexagons. */
export const handball = cut(ball, rim(panel(5, 12, 12, 3.6, -90), GAP), ring(seam, 5, 12, 12));

/** The game controller in the icons of all e-sports. */
const padBody = or(box(3, 5.6, 21, 15, 4.6), limb(5.6, 9, 5, 4.6, 16, 5.2), limb(18.4, 9, 5, 19.4, 16, 5.2));
export const pad = cut(padBody, plus(1.5, 7.8, 10.3, 1.7), ring(disc(16.2, 8.4, 0.95), 4, 16.2, 10.3));
export const smallPad = { whole: move(padBody, 3.2, 8.4, 0.733), cutOut: move(pad, 3.2, 8.4, 0.733) };

/** A puck, seen from above at an angle. */
export const puck = (x, y, half, height) => {
  const face = oval(x, y, half, half * 0.4);
  const side = or(oval(x, y + height, half, half * 0.4), box(x - half, y, x + half, y + height));
  return or(face, cut(side, grow(face, 1)));
};

/** The icons of beach sports show two strips of sand: this one and its mirror image. */
const band = poly(1.1, 3.1, 14.4, 8, 15.8, 21, 19.4, 20.9, 20.4, 3.1, 20.4);
export const sand = [flip(band, 12), band];

/**
 * The colours for icons of sports that have no colour of their own: white while the sport is selected. Otherwise, the
 * icon has the colour that the app passes to it, or grey by default.
 */
export const plain = { active: '#FFFFFF', idle: { color: 'Content.Ghost' } };

/**
 * Draws a sport's older icon, which the app shows if `NEW_SPORT_ICONS` is off. The shapes are scaled to fill a canvas
 * of 16×16 units.
 */
export const filling = (...shapes) => fitted(24, 16, ...shapes).map((shape) => [shape]);

/** The water under a swimmer. */
export const wave = thread(1.9, '1.95 20.6, 5 19.7, 8.5 21.2, 12 19.8, 15.5 21.2, 19 19.7, 22.05 20.6');
