import type { SettledTheme } from '@/ui/theme';
import { ColorTokens } from '@/ui/theme/tokens';
import { animation, closed, even, group, type Layer, moving, type Outline, rgb, soft, still } from './lottie';
import * as outlines from './outlines';

type Paint = (outline: Outline[], isFaintAtRest?: boolean) => object;

const canvas = { width: 120, height: 120, framesPerSecond: 30, end: 20 };

// The shapes are drawn on a canvas of 24 by 24 units, so enlarge them to 120.
const onCanvas = { position: still([-0.5, 0]), scale: still([500, 500]) };

const toPath = (outline: Outline) => {
  const [[end, start, next] = [], ...others] = outline.map(([x, y, inX, inY, outX, outY]) => [
    [x + inX, y + inY],
    [x, y],
    [x + outX, y + outY],
  ]);
  return `M${start}C${[next, others, end, start]}`;
};

/**
 * Creates the animation for one theme. Frame 0 shows the inactive tab, all other frames have the colour of the active
 * one.
 */
const inTheme = (theme: SettledTheme, draw: (paint: Paint) => Layer[]) => {
  const { Content, Surface } = ColorTokens[theme];
  const color = moving(even, [0, rgb(Content.Light)], [1, rgb(Surface.AccentPrimary)]);
  const faint = moving(even, [0, [32]], [1, [100]]);
  const paint: Paint = (outline, isFaintAtRest) =>
    group(outline.map(closed), color, isFaintAtRest ? faint : undefined, onCanvas);
  /** Draws the inactive tab. */
  const drawPlaceholder = () => {
    let paths = '';
    draw((outline, isFaintAtRest) => {
      paths += `<path fill="${Content.Light}" opacity="${isFaintAtRest ? 0.32 : 1}" d="${outline.map(toPath).join('')}"/>`;
      return {};
    });
    return `<svg viewBox="0.1 0 24 24">${paths}</svg>`;
  };
  return animation({ ...canvas, layers: draw(paint), drawPlaceholder });
};

const tabIcon = (draw: (paint: Paint) => Layer[]) => ({
  LIGHT: inTheme('LIGHT', draw),
  DARK: inTheme('DARK', draw),
});

/** Centres scaling and rotation on a point, without moving it. */
const about = (x: number, y: number) => ({ anchor: still([x, y]), position: still([x, y]) });

/** The house jumps, is compressed when it lands, and stretches again. */
const home = tabIcon((paint) => [
  {
    groups: [paint(outlines.roof), paint(outlines.house, true)],
    placing: {
      anchor: still([60, 113.25]),
      position: moving(soft, [0, [60, 113.25]], [4, [60, 110]], [8, [60, 113.25]]),
      scale: moving(
        soft,
        [0, [100, 100]],
        [8, [100, 100]],
        [12, [100, 80]],
        [18, [100, 103]],
        [20, [100, 100]],
      ),
    },
  },
]);

/** The head jumps, lands on the shoulders and bounces. */
const profile = tabIcon((paint) => [
  {
    groups: [paint(outlines.head, true)],
    placing: {
      position: moving(
        soft,
        [1, [0, 0]],
        [3, [0, -5.5]],
        [8, [0, 19.5]],
        [12, [0, 0]],
        [13, [0, -4]],
        [14, [0, 0]],
      ),
    },
  },
  {
    groups: [paint(outlines.shoulders)],
    placing: {
      ...about(60, 113.138),
      scale: moving(soft, [6, [100, 100]], [8, [100, 83]], [13, [100, 109]], [14, [100, 100]]),
    },
  },
]);

/** The trophy is raised and swings. */
const sport = tabIcon((paint) => [
  {
    groups: [paint(outlines.trophyBowl), paint(outlines.trophyRest, true)],
    placing: {
      anchor: still([61, 113.75]),
      position: moving(soft, [0, [61, 113.75]], [4, [61, 109]], [14, [61, 109]], [18, [61, 113.75]]),
      scale: moving(soft, [0, [100, 100]], [4, [89, 89]], [14, [89, 89]], [18, [100, 100]]),
      rotation: moving(soft, [0, [0]], [5, [-8]], [10, [7]], [15, [-2]], [18, [0]]),
    },
  },
]);

/** A part of the ticket is torn off and returns. */
const myBets = tabIcon((paint) => [
  {
    groups: [paint(outlines.ticketStub)],
    placing: {
      anchor: still([47, 108]),
      position: moving(soft, [0, [47, 108]], [6, [42, 108]], [11, [42, 108]], [16, [47, 108]]),
      rotation: moving(soft, [0, [0]], [6, [-9]], [11, [-9]], [16, [0]]),
    },
  },
  {
    groups: [paint(outlines.ticketRest, true)],
    placing: {
      ...about(114, 60),
      scale: moving(soft, [0, [100, 100]], [6, [97, 97]], [13, [97, 97]], [16, [102, 102]], [19, [100, 100]]),
    },
  },
]);

/** The cards spread and close again. */
const casino = tabIcon((paint) => [
  {
    groups: [paint(outlines.frontCard)],
    placing: {
      ...about(60, 114),
      scale: moving(soft, [0, [100, 100]], [6, [92, 92]], [12, [98, 98]], [17, [100, 100]]),
      rotation: moving(soft, [0, [0]], [6, [6]], [12, [-1]], [17, [0]]),
    },
  },
  {
    groups: [paint(outlines.backCard, true)],
    placing: {
      ...about(44, 108),
      scale: moving(soft, [0, [100, 100]], [6, [92, 92]], [12, [98, 98]], [17, [100, 100]]),
      rotation: moving(soft, [0, [0]], [6, [-11]], [12, [0]]),
    },
  },
]);

/** The dice are thrown. The front one turns by 180 degrees, after which it looks the same. */
const fastGames = tabIcon((paint) => [
  {
    groups: [paint(outlines.frontDie)],
    placing: {
      anchor: still([76.5, 71.4]),
      position: moving(
        soft,
        [0, [76.5, 71.4]],
        [6, [70, 60]],
        [12, [76.5, 71.4]],
        [15, [76.5, 69]],
        [18, [76.5, 71.4]],
      ),
      scale: moving(soft, [0, [100, 100]], [6, [86, 86]], [12, [100, 100]]),
      rotation: moving(soft, [0, [0]], [12, [180]]),
    },
  },
  {
    groups: [paint(outlines.backDie, true)],
    placing: {
      anchor: still([46.5, 45.3]),
      position: moving(soft, [1, [46.5, 45.3]], [7, [38, 38]], [13, [46.5, 45.3]]),
      scale: moving(soft, [1, [100, 100]], [7, [76, 76]], [13, [100, 100]]),
      rotation: moving(soft, [1, [0]], [7, [-20]], [13, [0]]),
    },
  },
]);

export const MainBottomTabsIconsMap = {
  Home: home,
  Sport: sport,
  MyBets: myBets,
  Casino: casino,
  FastGames: fastGames,
  Profile: profile,
};
