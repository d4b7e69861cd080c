// People in the icons of several sports, on a 24×24 canvas.

import { disc, limb, line, or, rim } from '../draw/shapes.mjs';

export const runner = or(
  limb(14, 8.2, 3.2, 11.8, 13.4, 2.8),
  limb(12, 13.2, 2.9, 15.6, 15.6, 2.3, 14.2, 21.6, 1.6),
  limb(11.8, 13.4, 2.8, 9.2, 17.6, 2.2, 4.2, 18, 1.6),
  limb(13.6, 7.8, 2.1, 9.2, 8.4, 1.8, 7.6, 12, 1.5),
  limb(14.2, 8, 2.1, 16.8, 11.2, 1.8, 20.6, 10.4, 1.5),
);

export const rearWheel = rim(disc(4.8, 16.2, 4), 1.5);
export const cyclistHead = disc(17.3, 5, 2);
export const cyclist = or(
  rim(disc(19.2, 16.2, 4), 1.5),
  limb(7.4, 8.4, 3.4, 13.6, 6.4, 2.9),
  limb(13.8, 6.6, 1.9, 15, 10.2, 1.5, 18.4, 10.6, 1.3),
  limb('7.4 8.8 3, 12 11.6 2.2, 10.4 16.4 1.5, 12 16.8 1.2'),
  line(1.2, 10.4, 16.4, 16.9, 11, 19.2, 16.2),
);

/** A cross-country skier with a pole in the forward hand. */
export const skier = or(
  limb(14, 8, 3.4, 11.2, 13, 3),
  limb('11.4 13 3, 15.2 15.2 2.4, 14.4 20 1.7'),
  limb('11.2 13 3, 8 16.8 2.2, 3.6 17.6 1.7'),
  limb('14.2 8 2.1, 17.2 11 1.8, 20.4 9.6 1.5'),
  line(1.1, 20.4, 8, 19, 20),
  line(1.3, 10, 21.8, 22, 21.8),
  line(1.3, 0.8, 15, 5, 21.4),
);
export const skierHead = disc(16.2, 3.8, 2.2);

export const jumper = or(
  line(1.4, 1.4, 20.8, 21.8, 13.4),
  limb('5.4 18 1.8, 11 11.8 3, 16.4 7.2 3.4'),
  disc(19.8, 3.8, 2.2),
);
