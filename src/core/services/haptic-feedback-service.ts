import { createToken } from '@/core/ioc';
import { type HapticFeedbackType, playHaptic } from '@/platform/haptics';

export type { HapticFeedbackType };

export class HapticFeedbackService {
  callHapticFeedback = (type: HapticFeedbackType) => playHaptic(type);
}

export const IHapticFeedbackServiceTid = createToken<HapticFeedbackService>('IHapticFeedbackService');
