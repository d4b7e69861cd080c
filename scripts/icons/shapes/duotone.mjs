import { and, arc, box, cut, disc, flop, grow, line, move, or, oval, poly, rim } from '../draw/shapes.mjs';
import { cardPair, coinPair, phonePair } from '../motifs/money.mjs';
import { arrow, exclamation, hands, star } from '../motifs/signs.mjs';
import { bell, calendar, cog, padlock, sheets } from '../motifs/things.mjs';

const ink = { color: 'Content.Primary' };
const twoTone = ([back, front], ...more) => [24, 24, [back, ink, 0.32], [front, ink], ...more];

const face = disc(12, 12, 10.75);
const alert = exclamation(1.5, 12, 6.25, 13.75, 16.75, 1.25);

const columns = or(...[5.5, 10.25, 15].map((x) => box(x, 10.5, x + 3.5, 18, 0.5)));
const bank = or(poly(1, 12, 2.6, 21, 7.6, 21, 8.2, 3, 8.2, 3, 7.6), box(1.5, 19.25, 22.5, 22.5, 1.4));

const stack = [10, 14, 18].map((y) =>
  and(cut(oval(12, y, 10, 4), oval(12, y - 2.4, 10.6, 4)), box(2, 0, 22, 24)),
);

const bigStar = star(12, 13, 10.2, 5.2, 1.3);
const bigLock = move(padlock, 0, 0, 1.5);
const [dome, clapper] = bell.map((part) => move(part, 0, 0, 1.2));
const badge = disc(19, 5, 3.5);

const receiver = or(
  arc(4.4, 20.5, 3.5, 14.6, 100, 170),
  line(5.4, 5.6, 5.9, 7.6, 5.5),
  line(5.4, 18.1, 18.4, 18.5, 16.4),
);

const tray = and(rim(box(2, -99, 22, 22, 4.5), 2), or(box(0, 14, 24, 24), disc(2, 14, 1), disc(22, 14, 1)));

const headset = [
  and(rim(box(3, 2.5, 21, 40, 9), 2), box(0, 0, 24, 14)),
  or(box(1.5, 11.5, 7, 19.5, 2.2), box(17, 11.5, 22.5, 19.5, 2.2), line(1.8, 20, 18, 19, 21.2, 14, 21.6)),
];

export default {
  AlertDuotone: twoTone([face, alert]),
  BalanceMethodsDuotone: twoTone([or(...stack), oval(12, 6.03, 10, 4)]),
  BankMethodsDuotone: twoTone([columns, bank]),
  CardDuotone: twoTone(cardPair),
  CheckDuotone: twoTone([face, line(1.8, 7.4, 12.4, 10.6, 15.6, 16.8, 8.6)]),
  CopyDuotone: twoTone(sheets.map((sheet) => move(sheet, -0.6, 0, 1.2))),
  CryptoCurrencyDuotone: twoTone(coinPair),
  DateDuotone: twoTone(calendar),
  FavouriteDuotone: twoTone([bigStar, and(bigStar, disc(12, 46, 34.5))]),
  InfoDuotone: twoTone([face, flop(alert, 12)]),
  LockDuotone: twoTone([and(bigLock, box(0, 7.25, 24, 24)), and(bigLock, box(0, 0, 24, 7.25))]),
  NotificationsDuotone: twoTone([dome, clapper]),
  NotificationsNewDuotone: twoTone([cut(dome, grow(badge, 1.5)), clapper], [badge, '#F2200D']),
  PhoneDuotone: twoTone([or(arc(2, 13, 11, 4, -90, 0), arc(2, 13, 11, 8.6, -90, 0)), receiver]),
  SettingsDuotone: twoTone([cog(12, 12, 11, 4.5), disc(12, 12, 3)]),
  ShareDuotone: twoTone([tray, flop(arrow(2, 12, 8.4, 22, 5), 12)]),
  SmartphoneDuotone: twoTone(phonePair),
  SupportDuotone: twoTone(headset),
  TimeDuotone: twoTone([face, hands(1.75, 12, 12, 5, 3.4)]),
};
