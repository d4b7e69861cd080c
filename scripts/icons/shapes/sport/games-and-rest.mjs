/*
 * Draws icons for board and table games, bowls, golf, politics, culture and pets, plus a few
 * general menu icons. Small helpers place a repeated figure, such as a ball with a highlight or a
 * mask, at a given centre. Where one figure stands in front of another, the front one is grown and
 * cut out of the back one to keep a gap. Several `old` icons reuse the same shapes with simpler
 * details.
 */
import { word } from '../../draw/letters.mjs';
import { and, arc, box, cut, disc, grow, limb, line, or, oval, poly, rim, turn } from '../../draw/shapes.mjs';
import { contrast, filling } from '../../motifs/sports.mjs';
import { trophy } from '../../motifs/tabs.mjs';

/**
 * The body ends at about y 17 and the base starts at 18.6. The new icon keeps that gap, while the
 * old one bridges it with an extra box.
 */
const pawn = or(disc(12, 5.6, 3.8), box(7.6, 8.8, 16.4, 11, 1), poly(0.5, 10, 10, 14, 10, 15.8, 17, 8.2, 17));
const base = box(5, 18.6, 19, 22, 1);

/**
 * The highlight's distance from the centre follows the radius, but its stroke stays 0.8 wide. A
 * radius of 2.15 puts it about 1.12 from the centre.
 */
const cue = (x, y, radius) => cut(disc(x, y, radius), arc(0.8, x, y, radius * 0.52, -160, -90));
const sixBalls = or(
  ...[
    [12, 8.4],
    [9.5, 12.8],
    [14.5, 12.8],
    [7, 17.2],
    [12, 17.2],
    [17, 17.2],
  ].map(([x, y]) => cue(x, y, 2.15)),
);
/**
 * The old billiards icon uses these larger balls inside the same triangle in place of the six
 * small ones.
 */
const threeBalls = or(
  ...[
    [12, 10.4],
    [8.4, 16.6],
    [15.6, 16.6],
  ].map(([x, y]) => cue(x, y, 3.2)),
);
const triangle = rim(poly(3.6, 12, 6.2, 5.2, 18, 18.8, 18), 1.6);

const bowl = cut(disc(8.8, 14.6, 7.2), disc(6.6, 10.8, 1), disc(10.2, 10.6, 1), disc(8.8, 13.6, 1));
/**
 * The outline without its bands is kept separately, because the bowling icon cuts it, grown by 1,
 * out of the bowl.
 */
const pinShape = or(disc(18, 4.4, 2.6), limb('18 5 3, 18 9 2.6, 18 15.6 6.4, 18 20 4.6'));
const pin = cut(pinShape, line(1, 10, 7.2, 24, 7.2), line(1, 10, 9.6, 24, 9.6));

const weighted = (x, y, radius, dx, dy) =>
  cut(disc(x, y, radius), rim(disc(x + dx, y + dy, radius * 0.42), 0.9));
const bigBowl = weighted(8.6, 13.6, 7.4, -2.4, 1);
/**
 * The second bowl overlaps the first, so the first one's full disc is cut from it. That disc
 * repeats the numbers of `bigBowl`, and the two must change together.
 */
const bowls = [
  bigBowl,
  cut(weighted(17, 7, 5, 1.6, -0.8), grow(disc(8.6, 13.6, 7.4), 1)),
  disc(19, 18.4, 2.4),
];

const golfer = or(
  disc(10.6, 5.6, 2.1),
  limb('11.2 9.4 3.2, 10 14 3'),
  limb('9.8 14 2.8, 8 18 2.1, 7.4 22 1.7'),
  limb('10.4 14 2.8, 13 17.6 2.1, 13.4 22 1.7'),
  limb('11.6 9.2 2.1, 16 7.6 1.7, 15.8 3.4 1.5'),
  line(1.1, 15.8, 3.2, 4.4, 1.6),
  disc(19.6, 21, 1.6),
);

const bingo = or(rim(disc(9.6, 14, 7.4), 1.8), word('5', 7, 9.8, 12.2, 18.2, 1.3));
/**
 * The bingo icon cuts this same disc, grown by 1, out of the larger ring. Moving it here means
 * moving it there too.
 */
const number = cut(disc(18.6, 5.8, 4.4), word('1', 17, 3.2, 19.6, 8.4, 1.2));

/**
 * The second box keeps only the rounded top of the first, above y 10.8. The notch in the lower
 * part runs on to y 30, so it is open at the bottom.
 */
const speaker = or(
  disc(12, 4.2, 2.8),
  and(box(5.4, 8.2, 18.6, 20, 4.4), box(0, 0, 24, 10.8)),
  box(3, 12, 21, 14.4, 0.6),
  cut(poly(0.3, 5.6, 15.4, 18.4, 15.4, 16.6, 20.4, 7.4, 20.4), box(10.4, 17, 13.6, 30, 1.6)),
  box(5, 21.2, 19, 23.2, 0.6),
);

const maskShape = (x, y) =>
  poly(2, x - 4.8, y - 4.6, x + 4.8, y - 4.6, x + 4.6, y + 2, x, y + 6, x - 4.6, y + 2);
const smile = (x, y) => and(disc(x, y + 1, 3.6), box(x - 4, y + 1.4, x + 4, y + 9));
/**
 * The caller supplies the drawing of one eye: discs in the new icon, arcs in the old. The
 * positions are fixed at 2.6 on either side of the front mask's centre, x 8.8.
 */
const eyes = (eye) => or(eye(6.2, 12), eye(11.4, 12));
const front = turn(maskShape(8.8, 14), 8, 8.8, 14);

/**
 * The two lower limbs leave a notch between them, which the last disc fills.
 */
const paw = or(
  turn(oval(8, 6.2, 2.7, 4), -8, 8, 6.2),
  turn(oval(16, 6.2, 2.7, 4), 8, 16, 6.2),
  turn(oval(2.6, 12, 2.4, 3.5), -24, 2.6, 12),
  turn(oval(21.4, 12, 2.4, 3.5), 24, 21.4, 12),
  limb('12 14.6 6, 8.6 18.6 5.6'),
  limb('12 14.6 6, 15.4 18.6 5.6'),
  disc(12, 18, 3.4),
);

const marked = { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: { color: 'Content.Ghost' } };

export default {
  SportChess: {
    new: [[or(pawn, base), '#967861']],
    old: filling(or(pawn, base, box(7, 16, 17, 20))),
  },
  SportBilliards: {
    new: [
      [triangle, '#FF4141'],
      [sixBalls, '#FF4141'],
    ],
    old: filling(triangle, threeBalls),
  },
  SportBowling: { new: [[or(cut(bowl, grow(pinShape, 1)), pin), '#5A58EE']] },
  SportBalls: { new: bowls.map((shape) => [shape, contrast]) },
  SportGolf: { new: [[golfer, '#8BB756']] },
  SportBingo: { new: [[or(cut(bingo, grow(disc(18.6, 5.8, 4.4), 1)), number), '#DE3270']] },
  SportPolitics: { new: [[speaker, contrast]] },
  SportCulture: {
    new: [
      [
        or(
          cut(
            front,
            smile(8.8, 14),
            eyes((x, y) => disc(x, y, 1.1)),
          ),
          cut(turn(maskShape(16, 8.4), 12, 16, 8.4), grow(front, 1)),
        ),
        '#E2C334',
      ],
    ],
    old: filling(
      cut(
        front,
        smile(8.8, 14),
        eyes((x, y) => arc(0.9, x, y + 0.6, 1.4, 190, 350)),
      ),
    ),
  },
  SportPets: [24, 24, [paw, { active: '#FEBF00', idle: { color: 'Content.Ghost' } }]],
  SportSelect: [
    24,
    24,
    [box(1, 4, 19, 6, 1), marked],
    [box(1, 12, 12, 14, 1), marked],
    [box(1, 16, 12, 18, 1), marked],
    [box(1, 8, 23, 10, 1), marked],
    [poly(1, 16, 13, 20.6, 15, 16, 17), marked],
  ],
  SportUnknown: [24, 24, [or(trophy.bowl, trophy.rest), { brand: '#C03D30' }]],
};
