import { createToken } from '@/core/ioc';

/** What a finger hits without aiming, in points. */
const TOUCH_AREA = 44;

export class HitSlopService {
  /** How far the touch area of a control must reach beyond it on each side. */
  calculateHitSlop = (width: number) => Math.max(0, (TOUCH_AREA - width) / 2);
}

export const IHitSlopServiceTid = createToken<HitSlopService>('IHitSlopService');
