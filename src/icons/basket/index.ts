import { following } from '../following';

export const IconArrowRight = following(16, 16, (rest) => rest.basket.IconArrowRight);
export const IconBasketChevronUp = following(16, 16, (rest) => rest.basket.IconBasketChevronUp);
export const IconBasketCoupon = following(20, 20, (rest) => rest.basket.IconBasketCoupon);
export const IconBasketMyBets = following(32, 32, (rest) => rest.basket.IconBasketMyBets);
export const IconBasketRefresh = following(24, 24, (rest) => rest.basket.IconBasketRefresh);
export const IconBasketSettings = following(16, 16, (rest) => rest.basket.IconBasketSettings);
export const IconBasketWallet = following(16, 16, (rest) => rest.basket.IconBasketWallet);
export const IconCalculator = following(16, 16, (rest) => rest.basket.IconCalculator);
export const IconDependentOutcomes = following(32, 20, (rest) => rest.basket.IconDependentOutcomes);
