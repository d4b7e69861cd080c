import {
  ball,
  cards,
  dice,
  drawnBalls,
  gems,
  goal,
  higherLower,
  keno,
  lightning,
  pegs,
  plane,
  tennisBall,
  wheel,
} from './motifs.mjs';
import { scene } from './scene.mjs';

const white = '#FFFFFF';
const gold = ['#FFD34D', '#B37A00'];

/** Two colours for the background of a game's picture. The lighter one is used for rings around the drawing. */
const red = ['#8A1717', '#B52323'];
const blue = ['#173F8A', '#2355B5'];
const orange = ['#8A4A17', '#B56323'];
const violet = ['#4A1F8A', '#6230B5'];
const green = ['#14532B', '#1F7A3D'];
const grey = ['#262626', '#404040'];
const teal = ['#0F5257', '#17757D'];

/** Draws the picture of a game, such as Aviator, with the game's name. It is large enough to be sharp on phones. */
const tile = (path, name, [ground, ring], motif) =>
  scene(`virtualGames/${path}.png`, [342, 342], {
    ...{ ground, rings: [ring, ground], motif, at: [0.5, 0.4], size: 172 },
    more: `<text x="171" y="308" text-anchor="middle" fill="${white}"
      font-family="DejaVu Sans, Arial, sans-serif" font-weight="700" font-size="40">${name}</text>`,
  });

/** The picture of a fast game, such as dice or roulette. The app shows the name of the game below the picture. */
const turbo = (name, [ground, ring], motif) =>
  scene(`virtualGames/TurboGames/${name}.png`, [360, 330], {
    ground,
    rings: [ring, ground],
    motif,
    size: 190,
  });

export const games = [
  tile('Aviator/Aviator', 'Aviator', red, plane(white, '#FFB3AD')),
  tile('BetGames/Betgames', 'BetGames', blue, cards(white, '#F2200D')),
  tile('TwainSport/TwainSport', 'Twain Sport', orange, tennisBall('#D7F26B', white)),
  tile('LiveGames37/LiveGames37', 'LiveGames', violet, drawnBalls(white, '#4A1F8A')),
  tile('SportGames/SportGames', 'Sport Games', green, ball(white, '#14532B')),
  tile('FastGames/FastGames', 'Fast Games', grey, lightning(...gold)),

  turbo('aviator', red, plane(white, '#FFB3AD')),
  turbo('dice', blue, dice(white, '#7FA6FF')),
  turbo('goal', green, goal(white, '#40BF40')),
  turbo('hilo', orange, higherLower('#7BE07B', white)),
  turbo('keno', violet, keno('#B794FF', white)),
  turbo('miniRoulette', grey, wheel('#F2200D', white)),
  turbo('mines', teal, gems('#33CCD6', '#F2200D')),
  turbo('plinko', orange, pegs(white, gold[0])),
];
