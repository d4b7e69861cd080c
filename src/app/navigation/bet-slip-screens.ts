import { lazyScreen } from './lazy-screen';

export const BasketScreen = lazyScreen(async () => (await import('@/bet-slip/screen/Basket')).Basket);
