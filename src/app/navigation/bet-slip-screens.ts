import { later } from '@/ui/later';

export const BasketScreen = later(() => import('@/app/rest'), 'Basket');
export const BasketSettingsScreen = later(() => import('@/app/rest'), 'BasketSettingsScreen');
export const QuickBetDescriptionScreen = later(() => import('@/app/rest'), 'QuickBetDescriptionScreen');
