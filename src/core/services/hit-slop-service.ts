import { createToken } from '@/core/ioc';

/** The size that a finger hits easily, in points. */
const TOUCH_AREA = 44;

export class HitSlopService {
  /** Returns how far the touch area must extend beyond each side of a control with this width. */
  calculateHitSlop = (width: number) => Math.max(0, (TOUCH_AREA - width) / 2);
}

export const IHitSlopServiceTid = createToken<HitSlopService>('IHitSlopService');
