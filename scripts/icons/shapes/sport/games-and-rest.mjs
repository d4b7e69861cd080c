import { or } from '../../draw/shapes.mjs';
import { trophy } from '../../motifs/tabs.mjs';

export default {
  SportChess: { new: [] },
  SportBilliards: { new: [] },
  SportBowling: { new: [] },
  SportBalls: { new: [] },
  SportGolf: { new: [] },
  SportBingo: { new: [] },
  SportPolitics: { new: [] },
  SportCulture: { new: [] },
  SportPets: [24, 24],
  SportSelect: [24, 24],
  SportUnknown: [24, 24, [or(trophy.bowl, trophy.rest), { brand: '#C03D30' }]],
};
