import { and, arc, box, cut, disc, line, move, or, poly } from '../draw/shapes.mjs';
import { dice, house, stake, trophy } from '../motifs/tabs.mjs';
import { cards } from '../motifs/things.mjs';

const accent = { active: 'Surface.AccentPrimary', idle: 'Content.Light' };
const grey = { LIGHT: '#B3B3B3', DARK: '#808080' };
/** The opacity of an icon's pale parts. They become solid while the icon's menu entry is active. */
const faint = { active: 1, idle: 0.32 };
const isActive = (props) => props.isActive;
const isIdle = (props) => !props.isActive;

const screen = cut(
  box(0.9, 3, 24.9, 21, 4),
  disc(12.9, 12, 2),
  ...[4.6, 7.6].flatMap((radius) => [
    arc(1.5, 12.9, 12, radius, -42, 42),
    arc(1.5, 12.9, 12, radius, 138, 222),
  ]),
);

const textLine = (y, end) => line(2, 6.3, y, end - 1, y);
const sheet = cut(
  and(box(2.3, 0, 22.3, 24, 3), poly(0, -9, -9, 15.6, -9, 15.6, 0, 22.3, 6.2, 33, 16, 33, 33, -9, 33)),
  textLine(6, 16.5),
  textLine(10, 19.3),
  textLine(14, 16.5),
  textLine(18, 13.7),
);

const shoulders = or(
  and(box(2.27, 13, 22.27, 40, 5.5), box(0, 0, 25, 20)),
  and(box(2.27, 0, 22.27, 24, 3), box(0, 19, 25, 25)),
);

const cardsInMenu = cards.map((card) => move(card, 0.763, 0.05, 1.195));

export default {
  MenuAnalytics: [
    25,
    24,
    [
      or(box(1.5, 7, 7.5, 23, 2), box(9.5, 1, 15.5, 23, 2), box(17.5, 9, 23.5, 23, 2)),
      { active: '#FFC400', idle: grey },
    ],
  ],
  MenuBets: [
    24,
    24,
    [stake.perforated, accent, 1, isActive],
    [stake.rest, accent, 0.32, isIdle],
    [stake.stub, accent, 1, isIdle],
  ],
  MenuLive: [25, 24, [screen, { active: '#F54D3D', idle: grey }]],
  MenuLine: [25, 24, [sheet, { active: '#4DCB4D', idle: grey }]],
  MenuHome: [24, 24, [house, accent]],
  MenuSport: [24, 24, [trophy.rest, accent, faint], [trophy.bowl, accent]],
  MenuCasino: [24, 24, [cardsInMenu[0], accent], [cardsInMenu[1], accent, faint]],
  MenuFastGames: [24, 24, [dice[0], accent], [dice[1], accent, faint]],
  MenuProfileBust: [
    25,
    24,
    [or(disc(12.274, 5, 5), shoulders), { active: { LIGHT: '#1A1A1A', DARK: '#FFFFFF' }, idle: grey }],
  ],
};
