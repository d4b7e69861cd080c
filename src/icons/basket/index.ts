import { deferredIcon } from '../deferred-icon';

export const IconArrowRight = deferredIcon(16, 16, (icons) => icons.basket.IconArrowRight);
export const IconBasketChevronUp = deferredIcon(16, 16, (icons) => icons.basket.IconBasketChevronUp);
export const IconBasketCoupon = deferredIcon(20, 20, (icons) => icons.basket.IconBasketCoupon);
export const IconBasketMyBets = deferredIcon(32, 32, (icons) => icons.basket.IconBasketMyBets);
export const IconBasketRefresh = deferredIcon(24, 24, (icons) => icons.basket.IconBasketRefresh);
export const IconBasketSettings = deferredIcon(16, 16, (icons) => icons.basket.IconBasketSettings);
export const IconBasketWallet = deferredIcon(16, 16, (icons) => icons.basket.IconBasketWallet);
export const IconCalculator = deferredIcon(16, 16, (icons) => icons.basket.IconCalculator);
export const IconDependentOutcomes = deferredIcon(32, 20, (icons) => icons.basket.IconDependentOutcomes);
