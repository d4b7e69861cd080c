import { later } from '@/ui/later';

export const BasketScreen = later(() => import('@/app/deferred'), 'Basket');
export const BasketSettingsScreen = later(() => import('@/app/deferred'), 'BasketSettingsScreen');
export const QuickBetDescriptionScreen = later(() => import('@/app/deferred'), 'QuickBetDescriptionScreen');
