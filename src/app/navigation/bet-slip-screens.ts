import { lazyScreen } from './lazy-screen';

export const BasketScreen = lazyScreen(async () => (await import('@/bet-slip/screen/Basket')).Basket);
export const BasketSettingsScreen = lazyScreen(
  async () => (await import('@/bet-slip/settings/BasketSettingsScreen')).BasketSettingsScreen,
);
export const QuickBetDescriptionScreen = lazyScreen(
  async () => (await import('@/bet-slip/settings/QuickBetDescriptionScreen')).QuickBetDescriptionScreen,
);
