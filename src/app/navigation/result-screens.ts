import { later } from '@/ui/later';

export const ResultsScreen = later(() => import('@/app/deferred'), 'ResultsScreen');
