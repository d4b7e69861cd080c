// Objects that several icons contain, such as a ticket or a wallet.

import {
  and,
  blob,
  box,
  cut,
  disc,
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
  tile,
  turn,
} from '../draw/shapes.mjs';

const lobe = limb(7.2, 8.2, 11.9, 12, 20.6, 2.4);

/** A heart, on a 24×24 canvas. */
export const heart = or(lobe, flip(lobe, 12));

/** A ticket with a round notch in the middle of each short side. */
export const ticket = (left, top, right, bottom, rounding, notch) => {
  const middle = (top + bottom) / 2;
  return cut(tile(left, top, right, bottom, rounding), disc(left, middle, notch), disc(right, middle, notch));
};

/** The front one of two playing cards, with a heart cut out. Drawn on a 20×20 canvas. */
const frontCard = turn(box(5.92, 1.68, 17.54, 18.32, 2.4), 15, 11.73, 10);
const backCard = turn(box(1.36, 1.27, 12.98, 17.9, 2.4), -2.8, 7.17, 9.58);
export const cards = [
  cut(frontCard, turn(move(heart, 8.97, 7.14, 0.242), 12, 11.88, 10)),
  cut(backCard, grow(frontCard, 0.85)),
];

/** A flame, on a 24×24 canvas. */
const flame = blob(
  '12 22.75, 5.8 20.4, 3.25 14.5, 5 9.2, 8.25 4.89, 9 8, 10 11.25, 11 6, 11.25 0.81, 15.5 3.6, 19.4 8.6, 20.75 14.5, 18.2 20.4',
);
const tongues = blob(
  '2 26, 4.6 13, 6.97 6, 8.6 12, 10.9 18.6, 13 15.5, 15.375 12.03, 16.6 15, 18.2 17.5, 22 16, 22 26',
);
export const flames = [flame, and(flame, tongues)];

/** A playing field from above and the dot in its centre, on a 24×24 canvas. */
export const field = [cut(box(1, 3, 23, 21, 3), box(11, 0, 13, 24), disc(12, 12, 4)), disc(12, 12, 2)];

/** The first of two arrow-shaped labels in the icon for earlier matches of two teams. Drawn on a 24×24 canvas. */
const tag = cut(
  poly(1.2, 2.4, 4.2, 7.6, 4.2, 10.4, 10.5, 7.6, 16.8, 2.4, 16.8),
  line(1.7, 5, 7.9, 6.9, 10.5, 5, 13.1),
);
export const tags = or(tag, turn(tag, 180, 12, 12));

/** A video player: a box with rounded corners and a triangular hole, like a play button. */
export const player = (left, top, right, bottom, rounding, size) => {
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  const triangle = poly(
    size * 0.18,
    x - size * 0.42,
    y - size * 0.55,
    x + size * 0.55,
    y,
    x - size * 0.42,
    y + size * 0.55,
  );
  return cut(tile(left, top, right, bottom, rounding), triangle);
};

const closedWallet = cut(
  or(box(1, 5, 23, 23, 3.2), box(1, 1, 14, 12, 3.2), poly(0, 11, 1, 12.6, 1.4, 17.6, 5, 18, 8, 11, 8)),
  line(2, 4, 4, 13.6, 4),
);

/**
 * Shapes of wallets on a 24×24 canvas. `closed` is a wallet without a clasp. `body` and `clasp` together are a wallet
 * with one.
 */
export const wallet = {
  closed: closedWallet,
  body: cut(closedWallet, disc(21.5, 14, 3.875), box(21.5, 10.125, 24, 17.875)),
  clasp: or(and(disc(21.5, 14, 2.125), box(0, 0, 22, 24)), box(21.5, 11.875, 23, 16.125)),
};

/** A bell and its clapper, on a 20×20 canvas. */
export const bell = [
  or(and(box(4.1, 1.04, 15.9, 40, 5.9), box(0, 0, 20, 9)), poly(0.9, 5, 8, 15, 8, 17.08, 15.08, 2.92, 15.08)),
  and(oval(10, 15.4, 3.9, 3.77), box(0, 16.74, 20, 20)),
];

/** The handle of a waste bin, on a 16×16 canvas. */
const handle = cut(box(5, 0.83, 11, 6, 1.4), box(6.03, 1.83, 9.97, 9, 0.5));
export const bin = or(
  and(handle, box(0, 0, 16, 3)),
  line(1, 1.33, 3.33, 14.67, 3.33),
  cut(
    poly(1.4, 3.3, 6.23, 12.7, 6.23, 11.9, 13.77, 4.1, 13.77),
    box(0, 0, 16, 4.83),
    line(1, 6.67, 6.67, 6.67, 11.33),
    line(1, 9.33, 6.67, 9.33, 9.33),
  ),
);

/** A padlock, on a 16×16 canvas. */
export const padlock = cut(
  or(tile(1.5, 4.83, 14.5, 15.17, 3.4), and(rim(box(4.67, 1.33, 11.33, 20, 3.33), 1.33), box(0, 0, 16, 6))),
  line(1, 8, 9.33, 8, 10.67),
);

/** A gear wheel with six round teeth. */
export const cog = (x, y, radius, hole) => {
  const tooth = box(x - radius * 0.24, y - radius, x + radius * 0.24, y, radius * 0.17);
  return cut(or(disc(x, y, radius * 0.78), ring(tooth, 6, x, y)), disc(x, y, hole));
};

/** A shield, on a 28×28 canvas. */
export const shield = poly(2, '14 4.4, 23 6.8, 23 14, 19.6 20.4, 14 23.8, 8.4 20.4, 5 14, 5 6.8');

/**
 * A scoreboard that shows 1:0, on a 24×24 canvas. The digits are holes in the board, so the area inside the zero is a
 * second shape.
 */
export const scoreboard = [
  cut(
    box(1, 3, 23, 21, 3),
    box(11, 0, 13, 24),
    line(2, 4.9, 9.6, 6.9, 8.2, 6.9, 15.8),
    box(14.4, 7.2, 20.6, 16.8, 3.1),
  ),
  box(16.4, 9.2, 18.6, 14.8, 1.1),
];

/** The paper of a receipt, with a wavy upper edge, a heading and two rows of text. Drawn on a 32×32 canvas. */
const sheet = cut(
  or(box(2.17, 1.9, 25.5, 20, 0.4), and(box(2.17, 9, 40, 30.83, 5.4), box(0, 0, 25.5, 32))),
  blob(
    '2 2.17, 2 2.17, 5 3.2, 8.6 4.38, 11.2 3, 13.83 1.68, 16.4 3, 19 4.38, 22.4 3.2, 26 2.17, 26 2.17, 26 0, 26 0, 2 0, 2 0',
  ),
  line(2, 9.17, 12.5, 15.17, 12.5),
  ...[17.83, 23.17].flatMap((y) => [disc(9.83, y, 1.667), line(2, 14.5, y, 18.5, y)]),
);
const pocket = cut(box(22, 15.5, 30.83, 30.83, 4.4), box(25.5, 17.5, 28.83, 28.83, 1.6), box(0, 0, 25.5, 32));
export const receipt = or(sheet, pocket);

/** A speech bubble with two lines of text, on a 16×16 canvas. */
export const comment = cut(
  or(box(0.83, 1.5, 15.17, 12.2, 2.6), poly(0.4, 9.6, 11.8, 14.77, 8, 14.77, 14.9)),
  line(1.333, 4.67, 5.33, 10, 5.33),
  line(1.333, 4.67, 8, 7.33, 8),
);

/** A page of a calendar, and its rings, heading and days. Drawn on a 24×24 canvas. */
export const calendar = [
  tile(1.25, 1.25, 22.75, 22.75, 7),
  or(
    line(1.5, 8, 1, 8, 4),
    line(1.5, 16, 1, 16, 4),
    line(1.5, 6.5, 8, 17.5, 8),
    ...[7.5, 12, 16.5].flatMap((x) => [disc(x, 12.5, 1.25), disc(x, 16.5, 1.25)]),
  ),
];

/** The front one of two sheets of paper, on a 21×21 canvas. */
const frontSheet = tile(1.54, 1.04, 14.46, 13.96, 4);
export const sheets = [cut(tile(6.54, 6.04, 19.46, 18.96, 4), grow(frontSheet, 1)), frontSheet];
