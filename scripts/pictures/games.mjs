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

/** Three times as large as it is shown on most phones. The name is a part of the picture, the same in every language. */
const tile = (path, name, [ground, ring], motif) =>
  scene(`virtualGames/${path}.png`, [342, 342], {
    ...{ ground, rings: [ring, ground], motif, at: [0.5, 0.4], size: 172 },
    more: `<text x="171" y="308" text-anchor="middle" fill="${white}"
      font-family="DejaVu Sans, Arial, sans-serif" font-weight="700" font-size="40">${name}</text>`,
  });

/** It stands on black, and its name below it. */
const turbo = (name, ring, motif) =>
  scene(`virtualGames/TurboGames/${name}.png`, [360, 330], {
    ...{ ground: '#000000', rings: [ring, '#000000'], motif, size: 170 },
  });

export const games = [
  tile('Aviator/Aviator', 'Aviator', ['#8A1717', '#B52323'], plane(white, '#FFB3AD')),
  tile('BetGames/Betgames', 'BetGames', ['#173F8A', '#2355B5'], cards(white, '#F2200D')),
  tile('TwainSport/TwainSport', 'Twain Sport', ['#8A4A17', '#B56323'], tennisBall('#D7F26B', white)),
  tile('LiveGames37/LiveGames37', 'LiveGames', ['#4A1F8A', '#6230B5'], drawnBalls(white, '#4A1F8A')),
  tile('SportGames/SportGames', 'Sport Games', ['#14532B', '#1F7A3D'], ball(white, '#14532B')),
  tile('FastGames/FastGames', 'Fast Games', ['#262626', '#404040'], lightning(...gold)),

  turbo('aviator', '#3D0A0A', plane('#FF4D3D', '#B52323')),
  turbo('dice', '#0F2650', dice(white, '#2355B5')),
  turbo('goal', '#0C331A', goal(white, '#40BF40')),
  turbo('hilo', '#33240A', higherLower('#40BF40', '#F2200D')),
  turbo('keno', '#2A1250', keno('#8F5CFF', white)),
  turbo('miniRoulette', '#3D0A0A', wheel('#F2200D', white)),
  turbo('mines', '#0A3336', gems('#33CCD6', '#F2200D')),
  turbo('plinko', '#33240A', pegs(white, gold[0])),
];
