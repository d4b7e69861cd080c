import { coin, drawnBalls, gift, plane, ticket } from './motifs.mjs';
import { scatter, scene } from './scene.mjs';

const wide = [1074, 480];
const white = '#FFFFFF';
const gold = ['#FFD34D', '#B37A00'];

const coins = scatter(coin(...gold), [
  [150, 110, 90, -20],
  [250, 370, 130, 15],
  [860, 120, 120, 10],
  [940, 350, 80, -15],
]);

const banner = (path, colours, motif, more) =>
  scene(path, wide, { ground: colours[0], rings: [colours[1], colours[0]], motif, size: 300, more });

export const promotions = [
  banner('promotions/welcome-bonus.png', ['#1F7A3D', '#2A9650'], gift(white, '#F2200D'), coins),
  banner('promotions/first-deposit.png', ['#173F8A', '#2355B5'], coin(...gold), coins),
  banner('promotions/free-spins-aviator.png', ['#8A1717', '#B52323'], plane(white, '#FFB3AD')),
  banner('promotions/jackpot-livegames37.png', ['#4A1F8A', '#6230B5'], drawnBalls(white, '#4A1F8A'), coins),

  banner(
    'bonus-coupons/Promotion_banner_design.png',
    ['#1F7A3D', '#2A9650'],
    ticket(white, '#1F7A3D'),
    coins,
  ),
  banner(
    'bonus-coupons/Promotion_banner_design_archive.png',
    ['#595959', '#6B6B6B'],
    ticket('#D9D9D9', '#595959'),
  ),
];
