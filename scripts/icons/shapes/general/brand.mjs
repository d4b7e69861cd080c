import { brandLogo, brandWord } from '../../draw/brand-letters.mjs';
import { and, box, flop, poly } from '../../draw/shapes.mjs';

const corner = and(poly(0.5, 1.207, 0.5, 5.5, 0.5, 5.5, 4.793), box(-9, 0, 6, 15, 2));
const arrow = poly(1, 7.42, 14, 12, 9.46, 16.58, 14);

const green = '#40BF40';
const red = '#F2200D';
const isRise = (props) => props.state === 'Increase';
const isFall = (props) => props.state === 'Decrease';

export default {
  UpDownCoef: [6, 6, [corner, green, 1, isRise], [flop(corner, 3), red, 1, isFall]],
  UpDownBasket: [24, 24, [arrow, green, 1, isRise], [flop(arrow, 12), red, 1, isFall]],
  Beta: [125, 65, [brandWord('BETA', 24.34, 24.09, 100.69, 41), '#FFFFFF']],
  Logo: [44, 8, [brandLogo(0.75, 0.44, 43.25, 7.67), { color: '#FFFFFF' }]],
  QuelmarLogo: [64, 12, [brandLogo(0.125, 0.66, 63.875, 11.5), '#FFFFFF']],
  LargeQuelmarLogo: [96, 18, [brandLogo(0.19, 0.99, 95.81, 17.26, 0), { color: '#0D0D0D' }]],
};
