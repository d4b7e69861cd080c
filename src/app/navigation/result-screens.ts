import { later } from '@/ui/later';

export const ResultsScreen = later(() => import('@/results/screen/ResultsScreen'), 'ResultsScreen');
