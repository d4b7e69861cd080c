export { FastOrdinar } from '../fast-panel/FastOrdinar';
export { BasketSettings } from '../settings/BasketSettings';
export { FavoriteAmountPanel } from '../settings/FavoriteAmountPanel';
