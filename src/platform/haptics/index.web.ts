export type HapticFeedbackType =
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'rigid'
  | 'soft'
  | 'notificationSuccess'
  | 'notificationWarning'
  | 'notificationError';

/** Does nothing in browsers, because they can only vibrate like an incoming call. */
export const playHaptic = (_type: HapticFeedbackType) => {};
