import {
  and,
  arc,
  box,
  cut,
  disc,
  flop,
  grow,
  lens,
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
import { arrow, bolt, cross, exclamation, hands, plus, star } from '../motifs/signs.mjs';
import {
  bell,
  bin,
  comment,
  field,
  heart,
  padlock,
  player,
  receipt,
  scoreboard,
  tags,
  ticket,
  wallet,
} from '../motifs/things.mjs';

const ink = '#0D0D0D';
const inkOr = { color: ink };

const panel = tile(1.25, 1.25, 22.75, 22.75, 7);
const face = disc(12, 12, 10.75);
const triangle = poly(1.2, 7.7, 10, 16.3, 10, 12, 14);
const bigStar = star(12, 13, 10.2, 5.2, 1.3);
const bigBell = bell.map((part) => move(part, 0, 0, 1.2));

const belowSlash = poly(0, -9, -9, 33, 33, -9, 33);
const aboveSlash = poly(0, -6, -9, 33, 30, 33, -9);
const slash = line(2, 2, 2, 22, 22);
const struckStar = [
  [and(rim(grow(bigStar, -1), 2), aboveSlash), ink],
  [or(and(bigStar, belowSlash), slash), ink],
];

const eye = grow(lens(12, 12, 9.6, 6.2), 1.15);
const waves = (radius, spread) =>
  or(arc(2, 12, 12, radius, -spread, spread), arc(2, 12, 12, radius, 180 - spread, 180 + spread));

const bow = (x, degrees) => rim(turn(oval(x, 4.4, 3, 2.2), degrees, x, 4.4), 1.9);

export default {
  ArrowDownFilled: [24, 24, [triangle, ink]],
  LockFilled: [24, 24, [move(padlock, 0, 0, 1.5), ink]],
  EditFilled: [
    24,
    24,
    [
      turn(
        or(
          and(poly(0.6, 12, 23.6, 8.6, 18.4, 8.6, -9, 15.4, -9, 15.4, 18.4), box(0, 4.4, 24, 30)),
          and(box(8, -1.4, 16, 9, 2.2), box(0, -9, 24, 2.6)),
        ),
        45,
        12,
        12,
      ),
      ink,
    ],
  ],
  ReceiptFilled: [24, 24, [move(receipt, -0.375, -0.3, 0.75), ink]],
  StatisticFilled: [
    24,
    24,
    [cut(panel, line(1.5, 8, 7, 14, 7), line(1.5, 8, 12, 16, 12), line(1.5, 8, 17, 12, 17)), ink],
  ],
  GameFilled: [24, 24, [scoreboard[0], ink], [scoreboard[1], ink]],
  NotificationFilled: [24, 24, [or(...bigBell), inkOr]],
  LivePointFilled: [24, 24, [disc(12, 12, 2), ink], [waves(5, 42), ink], [waves(9, 40), ink]],
  LightningFilled: [24, 24, [bolt, { color: '#5E1AFF' }]],
  NotificationNewFilled: [26, 26, [move(or(...bigBell), 0, 2), ink], [disc(22, 4, 4), '#F2200D']],
  ArrowUpFilled: [24, 24, [flop(triangle, 12), ink]],
  KeyboardFilled: [24, 24, [bolt, ink]],
  CirclePlusFilled: [24, 24, [cut(disc(12, 12, 10), plus(2, 12, 12, 4)), ink]],
  AlertTriangleFilled: [
    24,
    24,
    [cut(poly(3, 12, 5.2, 20, 19, 4, 19), exclamation(2, 12, 8, 14.4, 17.2, 1.3)), ink],
  ],
  CloseFilled: [24, 24, [cut(face, cross(1.5, 12, 12, 3.25)), ink]],
  H2HFilled: [24, 24, [tags, ink]],
  WalletFilled: [24, 24, [or(wallet.body, wallet.clasp), inkOr]],
  LoaderFilled: [24, 24, [cut(panel, ring(line(2, 12, 6, 12, 8), 8, 12, 12)), ink]],
  GiftFilled: [
    24,
    24,
    [or(bow(8.5, 20), bow(15.5, -20), box(1.25, 6.25, 22.75, 10.75, 2.25)), inkOr],
    [cut(and(box(3.25, 0, 20.75, 22.75, 3.6), box(0, 12.25, 24, 24)), line(1.5, 12, 9, 12, 16.25)), inkOr],
  ],
  EyeFilled: [24, 24, [disc(12, 12, 2.25), ink], [cut(eye, disc(12, 12, 3.75)), ink]],
  CircleMinusFilled: [24, 24, [cut(disc(12, 12, 10), line(2, 8, 12, 16, 12)), ink]],
  StarFilled: [24, 24, [bigStar, inkOr]],
  TranslationFilled: [24, 24, [player(1.25, 3.25, 22.75, 20.75, 4.5, 7.4), ink]],
  UnstarFilled: [24, 24, ...struckStar],
  CommentaryFilled: [24, 24, [move(comment, 0, 0, 1.5), ink]],
  CheckFilled: [24, 24, [cut(panel, line(1.8, 7.4, 12.6, 10.6, 15.8, 16.8, 8.6)), ink]],
  QuestionFilled: [24, 24, ...struckStar],
  TrashFilled: [24, 24, [move(bin, 0, 0, 1.5), inkOr]],
  CircleArrowRightFilled: [24, 24, [cut(face, turn(arrow(1.5, 12, 7.2, 16.8, 3.8), -90, 12, 12)), ink]],
  EyeSlashFilled: [
    24,
    24,
    [or(cut(and(eye, belowSlash), cut(disc(12, 12, 3.75), disc(12, 12, 2.25))), slash), ink],
    [and(rim(grow(eye, -1), 2), aboveSlash), ink],
  ],
  HeartFilled: [24, 24, [heart, ink]],
  LiveTrackerFilled: [24, 24, [field[0], ink], [field[1], ink]],
  TimeFilled: [24, 24, [cut(face, hands(1.75, 12, 12, 5, 3.4)), inkOr]],
  MinusFilled: [24, 24, [cut(panel, line(1.8, 7.5, 12, 16.5, 12)), ink]],
  BonusFilled: [16, 16, [cut(disc(8, 8, 7.33), star(8, 8.2, 3.3, 1.7, 0.4)), { color: '#B3B3B3' }]],
  FreebetFilled: [
    16,
    16,
    [cut(ticket(0.67, 2, 15.33, 14, 2.6, 1.6), star(8, 8.2, 3.1, 1.6, 0.4)), { color: '#5E1AFF' }],
  ],
};
