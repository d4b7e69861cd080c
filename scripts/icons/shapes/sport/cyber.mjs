import { cut, fitted, grow, move } from '../../draw/shapes.mjs';
import { basketball, football, pad, puck, smallPad, tennisBall } from '../../motifs/sports.mjs';

const purple = '#8246AA';

const over = (shape) => cut(move(shape, 1.2, -0.7, 0.9), grow(smallPad.whole, 1));
const small = [smallPad.cutOut, purple];

/**
 * Draws the older icon of an e-sport such as cyber football: the sport's ball in front of a pale game controller. The
 * app shows it if `NEW_SPORT_ICONS` is off.
 */
const old = (shape) => fitted(24, 16, over(shape), smallPad.cutOut).map((layer, i) => [layer, i ? 0.64 : 1]);

const disk = puck(12, 7.4, 10, 6.5);

export default {
  SportCybersport: { new: [[pad, purple]] },
  SportCyberfootball: { new: [[over(football), '#429442'], small], old: old(football) },
  SportCyberbasketball: { new: [small, [over(basketball), '#E4770C']], old: old(basketball) },
  SportCybertennis: { new: [[over(tennisBall), '#B0BA36'], small], old: old(tennisBall) },
  SportCyberhockey: { new: [small, [over(disk), '#4675AA']], old: old(disk) },
};
