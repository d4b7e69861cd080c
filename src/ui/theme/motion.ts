import { Easing, type WithTimingConfig } from 'react-native-reanimated';

/** How everything in the kit moves that has no timing of its own: at once under the finger, then gently to its place. */
export const defaultTiming = { duration: 260, easing: Easing.out(Easing.cubic) } satisfies WithTimingConfig;

/** The same for a style that moves by itself when it changes. */
export const defaultTransition = {
  transitionDuration: defaultTiming.duration,
  transitionTimingFunction: 'ease-out',
} as const;
