import { later } from '@/ui/later';

export const BasketScreen = later(() => import('@/bet-slip/screen/Basket'), 'Basket');
export const BasketSettingsScreen = later(
  () => import('@/bet-slip/settings/BasketSettingsScreen'),
  'BasketSettingsScreen',
);
export const QuickBetDescriptionScreen = later(
  () => import('@/bet-slip/settings/QuickBetDescriptionScreen'),
  'QuickBetDescriptionScreen',
);
