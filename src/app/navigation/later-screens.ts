import { later } from '@/ui/later';

// Screens that several navigators lead to.

const readEventScreens = () => import('@/event-screen/screens/event-screens');
export const LineEventScreen = later(readEventScreens, 'LineEventScreen');
export const LiveEventScreen = later(readEventScreens, 'LiveEventScreen');

export const RateAppThanksScreen = later(
  () => import('@/account/surveys/RateAppThanksScreen'),
  'RateAppThanksScreen',
);
