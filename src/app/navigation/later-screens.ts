import { later } from '@/ui/later';

// Screens that several navigators lead to.

export const LineEventScreen = later(() => import('@/app/rest'), 'LineEventScreen');
export const LiveEventScreen = later(() => import('@/app/rest'), 'LiveEventScreen');

export const RateAppThanksScreen = later(() => import('@/app/rest'), 'RateAppThanksScreen');
