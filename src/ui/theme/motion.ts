import { Easing, type WithTimingConfig } from 'react-native-reanimated';

/** The default animation: fast at first, then slowing down. */
export const defaultTiming = { duration: 260, easing: Easing.out(Easing.cubic) } satisfies WithTimingConfig;

export const defaultTransition = {
  transitionDuration: defaultTiming.duration,
  transitionTimingFunction: 'ease-out',
} as const;
