import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

interface Transition {
  /** How far the list of markets has scrolled, in points; never below 0. */
  transition: SharedValue<number>;
}

export const TransitionContext = createContext<Transition | undefined>(undefined);

/** For whatever folds with the scrolling of an event's page: read it in animated styles, where nothing is redrawn. */
export const useTransitionContext = (): Transition => {
  const transition = useContext(TransitionContext);
  if (!transition) throw new Error('Only the page of an event has a transition');
  return transition;
};
