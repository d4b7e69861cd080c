import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

interface Transition {
  /** How far the list of markets has scrolled, in points. Never negative. */
  transition: SharedValue<number>;
}

export const TransitionContext = createContext<Transition | undefined>(undefined);

/**
 * Returns the scroll position of an event's page. The parts of the header that collapse read it in animated styles, so
 * that scrolling doesn't re-render them.
 */
export const useTransitionContext = (): Transition => {
  const transition = useContext(TransitionContext);
  if (!transition) throw new Error('Only the page of an event has a transition');
  return transition;
};
