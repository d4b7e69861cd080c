import { ball, cards, coin, cup, gift, tennisBall } from './motifs.mjs';
import { scatter, scene } from './scene.mjs';

const screen = [780, 1688];
const tile = [324, 324];
const white = '#FFFFFF';
const gold = ['#FFD34D', '#B37A00'];

const rain = scatter(coin(...gold), [
  [120, 240, 130, -20],
  [640, 180, 100, 15],
  [400, 400, 90, 10],
  [90, 1180, 110, 20],
  [660, 1240, 150, -15],
]);

const subjects = {
  football: { colours: ['#14532B', '#1F7A3D'], motif: ball(white, '#14532B') },
  tennis: { colours: ['#8A4A17', '#B56323'], motif: tennisBall('#D7F26B', white) },
  cup: { colours: ['#173F8A', '#2355B5'], motif: cup(...gold) },
  spins: { colours: ['#4A1F8A', '#6230B5'], motif: gift(white, '#F2200D'), more: rain },
  cards: { colours: ['#7A1414', '#A32020'], motif: cards(white, '#D92B1A') },
};

const draw = (name, size, subject, { withMore = false, ...place }) => {
  const { colours, motif, more } = subjects[subject];
  const [ground, ring] = colours;
  return scene(`stories/${name}.png`, size, {
    ...{ ground, rings: [ring, ground], motif, more: withMore ? more : '' },
    ...place,
  });
};

export const stories = [
  ...['football', 'tennis', 'cup', 'spins', 'cards'].map((subject, index) =>
    draw(`story_${index + 1}`, screen, subject, { size: 420, at: [0.5, 0.45], withMore: true }),
  ),
  // Draw the subject in the upper part of these pictures, because the app shows a caption over the lower part.
  ...['football', 'spins', 'cup', 'cards'].map((subject, index) =>
    draw(`storie_preview_${index + 1}`, tile, subject, { size: 112, at: [0.5, 0.27] }),
  ),
];
