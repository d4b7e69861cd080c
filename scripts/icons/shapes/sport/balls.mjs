/*
 * Builds icons for ball sports and exports them keyed by sport. Shared motifs such as ball,
 * football and volleyball are moved, clipped or cut here, and each finished shape is paired with a
 * colour in a list of layers. Coordinates lie on a 24 by 24 grid with y growing downwards. Some
 * entries also carry an `old` icon, whose layers have a strength number in place of a colour.
 */
import { word } from '../../draw/letters.mjs';
import {
  and,
  arc,
  box,
  cut,
  disc,
  fitted,
  flip,
  grow,
  lens,
  line,
  move,
  or,
  oval,
  poly,
  rim,
  ring,
  thread,
  turn,
} from '../../draw/shapes.mjs';
import {
  ball,
  basketball,
  contrast,
  football,
  GAP,
  handball,
  panel,
  sand,
  tennisBall,
  volleyball,
} from '../../motifs/sports.mjs';

const quarter = box(12, 0, 24, 12);
/**
 * Splits the shape into the part inside the upper right quarter and the rest. Both layers take the
 * same colour and together cover the whole shape.
 */
const halves = (shape, colour) => [
  [and(shape, quarter), colour],
  [cut(shape, quarter), colour],
];

/**
 * The ball rises by 1.4 before the sand is cut away. The sand is grown by 1 first, which leaves a
 * clear strip between the two.
 */
const sunk = (shape) => cut(move(shape, 0, -1.4), grow(or(...sand), 1));
const beach = (shape, colour) => ({
  new: [
    [sunk(shape), colour],
    [sand[0], '#C68646', 0.72],
    [sand[1], '#C68646'],
  ],
  old: fitted(24, 16, move(shape, 0, -1.4), ...sand).map((layer, i) => [layer, i < 2 ? 0.64 : 1]),
});

/** Turns an oval ball towards the upper right. */
const slanted = (shape) => turn(shape, -45, 12, 12);
const ovalBall = grow(lens(12, 12, 10.2, 5.6), 0.9);

/**
 * Scaling by 1.0714 would push the centre from 12 to 12.857, so the shift of -0.857 brings it back
 * to 12. The caps rely on this when they turn about (12, 12).
 */
const footy = move(slanted(ovalBall), -0.857, -0.857, 1.0714);
/**
 * The box is slanted with the same turn as the ball, so the cap is cut square to the ball's long
 * axis.
 */
const cap = and(footy, slanted(box(21.1, 0, 30, 24)));
const caps = [cap, turn(cap, 180, 12, 12)];

const lace = slanted(
  or(line(0.9, 8.6, 12, 15.4, 12), ...[9.2, 11.1, 12.9, 14.8].map((x) => line(0.9, x, 10.7, x, 13.3))),
);

const helmet = cut(
  or(disc(10.6, 11.4, 8.6), poly(1, 3.6, 12, 17, 12, 11.6, 19.6, 5.6, 19)),
  poly(0.8, 14.6, 13, 24, 11.4, 24, 24, 12.8, 24),
);

/**
 * The five copies turn about (12.8, 12), slightly right of the ball's own centre.
 */
const swirl = ring(thread(0.95, 13.4, 11.4, 15.6, 7.6, 14.6, 3.4, 11, -1), 5, 12.8, 12);

/** The lines on one third of a netball. The icon contains three turned copies of them. */
const pages = or(
  line(0.95, 12, 12, 12, 0),
  and(
    or(arc(0.95, 20.6, 7.2, 4.4, 60, 270), arc(0.95, 20.6, 7.2, 7.4, 60, 270)),
    poly(0, 12, 12, 12, -9, 40, -9, 40, 28.2),
  ),
);

/**
 * The ticks turn about (-1, 12), so they fan out along an arc between 7.6 and 9.8 units from that
 * point. Softball mirrors them at x 12 for the other side.
 */
const stitches = or(
  ...[-32, -16, 0, 16, 32].map((degrees) => turn(line(1, 6.6, 12, 8.8, 12), degrees, -1, 12)),
);

const figures = word('3X3', 4.6, 15.6, 19.4, 22, 1.7);

export default {
  AllSports: {
    new: [
      [
        cut(
          ball,
          rim(oval(12, 12, 4.6, 12), GAP),
          rim(disc(12, -4, 12.5), GAP),
          rim(disc(12, 28, 12.5), GAP),
        ),
        '#E2BD4B',
      ],
    ],
  },
  SportFootball: { new: [[football, '#429442']] },
  SportBasketball: { new: halves(basketball, '#E4770C') },
  SportBasketball3vs3: {
    new: [
      [figures, contrast],
      [cut(move(basketball, 0, -1.2), grow(box(4.6, 15.6, 19.4, 24, 1), 1)), '#E4770C'],
    ],
    old: fitted(24, 16, figures, cut(move(basketball, 0, -1.2), grow(box(4.6, 15.6, 19.4, 24, 1), 1))).map(
      (layer, i) => [layer, i ? 1 : 0.64],
    ),
  },
  SportTennis: { new: [[tennisBall, '#B0BA36']] },
  SportVolleyball: { new: [[volleyball, '#465AAA']] },
  SportHandball: { new: [[handball, '#516A9E']] },
  SportMiniFootball: { new: [[cut(ball, ring(panel(5, 12, 6.6, 2.5, 90), 5, 12, 12)), '#DE8635']] },
  SportGaelicFootball: { new: [[cut(ball, swirl), '#7A9F69']] },
  SportAustralianFootball: {
    new: [
      [caps[0], '#52A450'],
      [cut(footy, lace, ...caps.map((cap) => grow(cap, GAP))), '#52A450'],
      [caps[1], '#52A450'],
    ],
  },
  SportAmericanFootball: {
    new: [
      [
        or(
          cut(helmet, disc(9.6, 13.4, 2.3)),
          line(1.3, 12.4, 16, 21, 16, 20, 20.6, 13.4, 20.6),
          line(1.3, 17, 16, 16.6, 20.4),
        ),
        '#BE3E36',
      ],
      [disc(9.6, 13.4, 1.1), '#BE3E36'],
    ],
  },
  SportRugby: { new: [[slanted(cut(ovalBall, rim(lens(12, 12, 12, 2.4), GAP))), '#A55B4B']] },
  SportNetball: { new: [[cut(ball, ring(pages, 3, 12, 12)), '#B19E77']] },
  SportSoftball: { new: [[cut(ball, stitches, flip(stitches, 12)), '#ACE043']] },
  SportSepaktakrau: {
    new: [
      [
        cut(
          ball,
          ring(
            or(
              thread(0.9, 12, 9.6, 16, 8.4, 19.4, 10, 23, 14),
              thread(0.9, 11, 6.6, 16, 5.2, 20.6, 6.6, 25, 10),
              thread(0.9, 12, 9.6, 10.4, 12),
            ),
            3,
            12,
            12,
          ),
        ),
        '#FFA533',
      ],
    ],
  },
  SportBeachVolleyball: beach(volleyball, '#465AAA'),
  SportBeachFootball: beach(football, '#29A329'),
  SportBeachHandball: beach(handball, '#516A9E'),
};
