import { drawing } from '@/icons/frame';

/** The left and right ends of the dashed line across a coupon. Each has half a circle cut out of its outer edge. */
export const IconVectorLeft = drawing(12, 24, [['M0 0H12V24H0V20A8 8 0 0 0 0 4Z', { color: '#FFFFFF' }]]);
export const IconVectorRight = drawing(12, 24, [['M12 0H0V24H12V20A8 8 0 0 1 12 4Z', { color: '#FFFFFF' }]]);
