import { word } from '../draw/letters.mjs';
import {
  and,
  box,
  cut,
  disc,
  grow,
  line,
  move,
  or,
  oval,
  poly,
  rim,
  slant,
  tile,
  turn,
} from '../draw/shapes.mjs';
import { bitcoin, cardPair, coinPair, diamond, phonePair, purse } from '../motifs/money.mjs';
import { arrow, brackets } from '../motifs/signs.mjs';
import { wallet } from '../motifs/things.mjs';

const theme = { active: 'Content.Primary', idle: { color: 'Content.Secondary' } };
const twoTone = ([back, front]) => [24, 24, [back, theme, 0.32], [front, theme]];
const white = '#FFFFFF';
const whiteOr = { color: white };
const coin = disc(12, 12, 10);

const downwards = (fromY, toY, first, last) => ({
  from: [0, fromY],
  to: [0, toY],
  stops: [
    [0, first],
    [1, last],
  ],
});

const kwitum = {
  from: [10.947, -1.182],
  to: [17.117, 22.676],
  stops: [
    [0, '#00D568'],
    [1, '#00864E'],
  ],
};

const facetColors = ['#343434', '#8C8C8C', '#3C3C3B', '#8C8C8C', '#141414', '#393939'];
const ethereum = (...place) => diamond(...place).map((facet, i) => [facet, facetColors[i]]);

const smallCard = box(5.25, 6.5, 18.75, 17.5, 2);

const barredD = {
  outer: and(box(-9, 6.3, 17.6, 17.7, 5.2), box(8.2, 0, 24, 24)),
  counter: and(box(-9, 8.6, 15.1, 15.4, 3), box(10.7, 0, 24, 24)),
  bar: box(6.4, 11, 13.2, 13),
};

const litecoin = or(
  slant(or(box(9.6, 5.8, 12.1, 17.6, 0.3), box(9.6, 15.2, 16.4, 17.6, 0.3)), 0.25, 17.6),
  turn(box(7.4, 11.4, 15.2, 13.1, 0.3), -20, 11.3, 12.25),
);

const phone = cut(tile(1.05, 2.88, 14, 21.12, 3.4), line(1, 6.2, 5.2, 8.85, 5.2), disc(7.525, 18.6, 1.1));
const bars = or(
  ...[8, 12, 16].map((y, i) => box(i === 1 ? 6.2 : 9.4, y - 1.4, i === 1 ? 19.75 : 22.95, y + 1.4, 1.4)),
);

/** The Tether sign: a T, and a ring around its stem. */
const tether = [
  or(box(5.2, 6.4, 15.1, 8.7), box(8.95, 7, 11.35, 17.8)),
  rim(oval(10.155, 11.3, 5.6, 1.6), 0.8),
];

const triangle = [14.9, 9.5, 19.6, 10.4, 21.3, 12, 17.3, 16];

export default {
  BankMethods: twoTone([brackets(1.5, 24, 1.25, 4, 6.5), cut(smallCard, box(0, 10.25, 24, 11.75))]),
  Card: twoTone(cardPair),
  Crypto: twoTone(coinPair),
  Wallet: [
    12,
    12,
    [move(wallet.body, 0.19, 0.19, 0.4839), whiteOr],
    [move(wallet.clasp, 0.19, 0.19, 0.4839), whiteOr],
  ],
  Smartphone: twoTone(phonePair),
  CashTerminal: twoTone([purse.body, or(purse.clasp, turn(arrow(1.5, 10, 7.75, 12.75, 2.6), -90, 12, 12))]),
  Bitcoin: [24, 24, [coin, '#F7931A'], [move(bitcoin, 0.6, 0.6, 0.95), white]],
  BitcoinNoFill: [20, 20, [move(bitcoin, -3.2, -3.2, 1.1), '#F5B300']],
  Dogecoin: [
    24,
    24,
    [cut(barredD.counter, barredD.bar), '#C2A633'],
    [cut(coin, barredD.outer, barredD.bar), '#C2A633'],
  ],
  Ethereum: [24, 24, [coin, '#E6E6E6'], ...ethereum(12, 4, 20)],
  Kwitum: [24, 24, [cut(wallet.closed, disc(17.6, 14, 1.72)), kwitum]],
  Litecoin: [24, 24, [disc(12, 12, 8.918), white], [cut(coin, litecoin), '#345D9D']],
  MobileCoin: [
    24,
    24,
    [and(bars, tile(1.05, 2.88, 14, 21.12, 3.4)), '#000000'],
    [cut(phone, grow(bars, 0.8)), downwards(2.88, 21.12, '#1DAEFF', '#0066FF')],
    [bars, '#43B243'],
  ],
  USDTTrc20: [
    24,
    24,
    [oval(10.155, 12, 9.155, 9), '#1BA27A'],
    ...tether.map((part) => [part, white]),
    [disc(17.789, 12.305, 5.2), '#FF060A'],
    [
      or(
        rim(poly(0, ...triangle), 0.7),
        line(0.6, 14.9, 9.5, 18.2, 12.2, 17.3, 16),
        line(0.6, 18.2, 12.2, 21.3, 12),
      ),
      white,
    ],
  ],
  USDTErc20: [
    24,
    24,
    [disc(11.5, 11, 10), downwards(1, 23, '#E6E6E6', '#BEBEBE')],
    ...ethereum(11.5, 2, 15),
    [box(0.5, 16, 23.5, 23, 1), '#363636'],
    [word('ERC20', 3, 17.4, 21, 21.6, 1.2), white],
  ],
  ElectronicCard: [
    24,
    24,
    [or(purse.body, purse.clasp), theme, 0.32],
    [or(purse.clasp, purse.lowerHalf), theme],
  ],
};
