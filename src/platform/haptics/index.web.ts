export type HapticFeedbackType =
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'rigid'
  | 'soft'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

/** All that a browser offers is the motor of incoming calls, which is no answer to a touch. */
export const playHaptic = (_type: HapticFeedbackType) => {};
