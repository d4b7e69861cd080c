import { later } from '@/ui/later';

export const LineEventScreen = later(() => import('@/app/deferred'), 'LineEventScreen');
export const LiveEventScreen = later(() => import('@/app/deferred'), 'LiveEventScreen');

export const RateAppThanksScreen = later(() => import('@/app/deferred'), 'RateAppThanksScreen');
export const ProfileScreen = later(() => import('@/app/deferred'), 'ProfileScreen');
