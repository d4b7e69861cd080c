import {
  and,
  arc,
  box,
  cut,
  disc,
  flip,
  flop,
  line,
  or,
  oval,
  poly,
  rim,
  ring,
  tile,
  turn,
} from '../draw/shapes.mjs';
import {
  arrow,
  chain,
  chevron,
  cross,
  exclamation,
  face,
  fingerprint,
  hands,
  noWifi,
  plus,
  question,
  refresh,
  star,
} from '../motifs/signs.mjs';

const ink = '#0D0D0D';
const inkOr = { color: ink };
const blackOr = { color: '#000000' };
const whiteOr = { color: '#FFFFFF' };
const themeOr = { color: 'Content.Primary' };

const tray = (width, left, top, right, bottom, radius) =>
  and(
    rim(box(left, top - 99, right, bottom, radius), width),
    or(box(left - 9, top, right + 9, bottom + 9), disc(left, top, width / 2), disc(right, top, width / 2)),
  );

const down = arrow(2, 12, 5.2, 18.8, 6.35);
const doubleChevron = or(chevron(2, 12, 7.5, 4), chevron(2, 12, 12.5, 8));
const corner = [line(2, 20, 4, 20, 20, 4, 20), arc(2, 20, 20, 8, 180, 270)];
const person = or(rim(disc(12, 6.5, 4.5), 2), rim(box(3, 15, 21, 22, 3.5), 2));
const checks = [4.5, 12, 19.5].map((y) =>
  or(line(2, 2, y, 3.6, y + 1.6, 6.6, y - 1.8), line(2, 11, y, 22, y)),
);

export default {
  ArrowDown: [
    24,
    24,
    [disc(12, 12, 10.75), ink, 0.32],
    [exclamation(1.5, 12, 6.25, 13.75, 16.75, 1.25), ink],
  ],
  ChevronDown: [24, 24, [chevron(3, 12, 12, 6), inkOr]],
  LineArrowDown: [24, 24, [down, inkOr]],
  SearchLine: [24, 24, [or(rim(disc(11, 11, 8), 3), line(3, 17, 17, 21, 21)), ink]],
  CloseLine: [24, 24, [cross(3, 12, 12, 6), inkOr]],
  SmallCloseLine: [24, 24, [cross(2, 12, 12, 4), ink]],
  RefreshAlertLine: [24, 24, [or(refresh(9), exclamation(2, 12, 7, 13, 16.5, 1.5)), ink]],
  LinkLine: [24, 24, [chain(45), ink]],
  QuestionLine: [24, 24, [or(rim(disc(12, 12, 10), 2), question), inkOr]],
  StatsLine: [
    24,
    24,
    [
      or(
        rim(tile(2, 2, 22, 22, 6), 2),
        line(2, 8, 10, 8, 16),
        line(2, 12, 8, 12, 16),
        line(2, 16, 12, 16, 16),
      ),
      blackOr,
    ],
  ],
  SecurityLine: [
    24,
    24,
    [
      or(
        rim(tile(3, 10, 21, 22, 4), 2),
        and(rim(box(7, 2, 17, 30, 5), 2), box(0, 0, 24, 10)),
        line(2, 12, 15, 12, 17),
      ),
      whiteOr,
    ],
  ],
  ArrowUp: [24, 24, [chevron(2, 12, 12, 4, 180), inkOr]],
  ChevronUp: [24, 24, [chevron(3, 12, 12, 6, 180), inkOr]],
  LineArrowUp: [24, 24, [flop(down, 12), inkOr]],
  LineArrowUpBold: [20, 20, [flop(arrow(2.5, 10, 2.5, 17.5, 5.75), 10), whiteOr]],
  LoaderLine: [24, 24, [ring(line(2, 12, 2, 12, 5.3), 8, 12, 12), themeOr]],
  FingerprintLine: [24, 24, [fingerprint(24), ink]],
  MarkAsReadLine: [24, 24, [or(...checks), ink]],
  DeleteLine: [
    24,
    24,
    [
      or(
        rim(and(box(2, 4, 22, 20, 3), poly(1, 3, 12, 9, 5, 30, 5, 30, 19, 9, 19)), 2),
        cross(2, 14, 12, 2.8),
      ),
      ink,
    ],
  ],
  ChevronsDown: [24, 24, [doubleChevron, ink]],
  CornerRightLine: [24, 24, ...corner.map((part) => [part, ink])],
  LightningLine: [
    24,
    24,
    [rim(poly(0.4, '13.4 2.8, 5.2 13.6, 11.4 13.6, 10.6 21.2, 18.8 10.4, 12.6 10.4'), 2), themeOr],
  ],
  ResultsLine: [
    24,
    24,
    [
      or(
        rim(and(box(6, 2, 18, 30, 1), box(6, -9, 18, 14, 6)), 2),
        and(
          or(rim(box(1, 4, 9, 11, 3.4), 2), rim(box(15, 4, 23, 11, 3.4), 2)),
          or(box(0, 0, 6, 24), box(18, 0, 24, 24)),
        ),
        line(2, 12, 14, 12, 18),
        rim(oval(12, 20, 5, 2), 2),
      ),
      blackOr.color,
    ],
  ],
  AppearanceLine: [
    24,
    24,
    [
      or(
        rim(and(box(4, 2, 20, 30, 3), box(4, -9, 20, 15, 2)), 2),
        line(2, 4, 11, 20, 11),
        line(2, 10, 3, 10, 5.5),
        line(2, 15, 3, 15, 7),
        rim(box(10, 14.5, 14, 22, 2), 2),
      ),
      blackOr,
    ],
  ],
  VerifyLine: [
    24,
    24,
    [
      or(rim(disc(9.5, 6.5, 4.5), 2), rim(box(2, 15, 17, 22, 3.5), 2), line(2, 16.5, 9.5, 18.7, 11.7, 23, 7)),
      inkOr,
    ],
  ],
  ArrowRight: [24, 24, [chevron(2, 12, 12, 4, -90), ink]],
  ArrowLeft: [24, 24, [chevron(2, 12, 12, 4, 90), ink]],
  ChevronRight: [24, 24, [chevron(3, 12, 12, 6, -90), inkOr]],
  ChevronLeftLine: [24, 24, [chevron(3, 12, 12, 6, 90), whiteOr]],
  LineArrowRight: [24, 24, [turn(down, -90, 12, 12), inkOr]],
  LineArrowLeft: [24, 24, [turn(down, 90, 12, 12), ink]],
  CheckLine: [24, 24, [line(2, 4, 12.5, 9.2, 18, 20, 6), ink]],
  NoWifiLine: [24, 24, [noWifi, ink]],
  PlusLine: [24, 24, [plus(3, 12, 12, 7), inkOr]],
  ChainLine: [24, 24, [chain(45), ink]],
  ChevronsUp: [24, 24, [flop(doubleChevron, 12), ink]],
  CornerLeftLine: [24, 24, ...corner.map((part) => [flip(part, 12), ink])],
  ChatLine: [
    24,
    24,
    [
      or(
        rim(or(disc(12, 12, 10), and(poly(0.5, 2.5, 21.5, 3.6, 14, 12, 21.5), box(0, 0, 24, 24))), 2),
        line(2, 8, 10, 16, 10),
        line(2, 8, 14, 13, 14),
      ),
      whiteOr,
    ],
  ],
  CouponLine: [
    24,
    24,
    [
      or(
        rim(cut(tile(2, 3, 22, 21, 5), disc(2, 12, 3), disc(22, 12, 3)), 2),
        line(2, 9, 6.3, 9, 7.3),
        line(2, 9, 11.5, 9, 12.5),
        line(2, 9, 16.7, 9, 17.7),
      ),
      blackOr,
    ],
  ],
  RateLine: [24, 25, [rim(star(12, 13.2, 8.6, 4.5, 1.4), 3), inkOr]],
  TengeBoxLine: [
    24,
    24,
    [rim(tile(2, 2, 22, 22, 6), 2), inkOr],
    [or(line(1.4, 7.5, 7.2, 16.5, 7.2), line(2, 7.8, 11, 16.2, 11), line(2, 12, 11, 12, 17.5)), inkOr],
  ],
  RestartLine: [24, 25, [or(arc(2, 12, 12, 10, 0, 305), line(2, 13.5, 8, 20, 8, 20, 1.8)), ink]],
  FaceIdLine: [24, 24, [face(24), inkOr]],
  MinusLine: [24, 24, [line(2, 5, 12, 19, 12), ink]],
  HistoryLine: [
    24,
    24,
    [
      or(
        flip(or(arc(2, 12, 12, 10, 0, 305), line(2, 13.5, 8, 20, 8, 20, 1.8)), 12),
        hands(2, 12, 12, 5, 3.5),
      ),
      inkOr,
    ],
  ],
  ShareLine: [16, 16, [or(flop(arrow(2, 8, 5.7, 14, 3.4), 8), tray(2, 2, 9.7, 14, 14, 3)), whiteOr]],
  ExpandLine: [
    24,
    24,
    [or(line(2, 4, 20, 20, 4), line(2, 13, 4, 20, 4, 20, 11), line(2, 11, 20, 4, 20, 4, 13)), ink],
  ],
  UserLine: [24, 24, [person, whiteOr]],
  ReviewLine: [
    24,
    24,
    [
      or(
        rim(
          turn(
            and(box(8.5, 0.5, 15.5, 30, 2), poly(1, 12, 23.3, 9.2, 18.5, 9.2, -9, 14.8, -9, 14.8, 18.5)),
            45,
            12,
            12,
          ),
          2,
        ),
        turn(line(2, 9, 5.6, 15, 5.6), 45, 12, 12),
      ),
      whiteOr,
    ],
  ],
  RoundCloseLine: [24, 24, [or(rim(disc(12, 12, 10), 1.5), cross(1.5, 12, 12, 3)), ink]],
  UserFramedLine: [
    20,
    20,
    [
      or(
        rim(tile(1.67, 1.67, 18.33, 18.33, 5), 1.67),
        rim(disc(10, 7.3, 2.1), 1.67),
        rim(box(5.8, 11.8, 14.2, 14.7, 1.4), 1.67),
      ),
      inkOr,
    ],
  ],
  NewHistoryLine: [20, 20, [or(rim(disc(10.667, 10, 8.333), 2.5), hands(2.5, 10.667, 10, 4, 3)), whiteOr]],
  RateBoldLine: [16, 17, [rim(star(8, 8.9, 5.9, 3.1, 0.9), 2), whiteOr]],
};
