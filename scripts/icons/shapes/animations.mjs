// Shapes for the animated icons of the bottom menu, on a canvas of 24 by 24 units.

import { and, box, disc, move, or } from '../draw/shapes.mjs';
import { dice, house, roof, stake, trophy } from '../motifs/tabs.mjs';
import { cards } from '../motifs/things.mjs';

const [frontCard, backCard] = cards.map((card) => move(card, 0.763, 0.05, 1.195));

export default {
  house,
  roof,
  head: disc(12.12, 6, 4.75),
  shoulders: or(
    and(box(3.37, 13.25, 20.87, 40, 5.7), box(0, 0, 24, 19)),
    and(box(3.37, 0, 20.87, 22.75, 3.8), box(0, 18.9, 24, 24)),
  ),
  trophyBowl: trophy.bowl,
  trophyRest: trophy.rest,
  ticketStub: and(stake.perforated, box(0, 0, 9.5, 24)),
  ticketRest: and(stake.perforated, box(9.5, 0, 24, 24)),
  frontCard,
  backCard,
  frontDie: dice[0],
  backDie: dice[1],
};
