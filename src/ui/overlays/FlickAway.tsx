import type { PropsWithChildren } from 'react';
import { scheduleOnRN } from 'react-native-worklets';
import { SwipeableAreaV2 } from '@/ui/swipeable-area';
import type { useTurn } from './useTurn';

/** Lets a finger send a message off to either side, which ends its turn. */
export const FlickAway = ({
  fly,
  finish,
  children,
}: PropsWithChildren<Pick<ReturnType<typeof useTurn>, 'fly' | 'finish'>>) => (
  <SwipeableAreaV2
    scrollDirection={['horizontal']}
    thresholdToRelease={0}
    onFlyOut={() => {
      'worklet';
      scheduleOnRN(fly);
    }}
    onDisappear={() => {
      'worklet';
      scheduleOnRN(finish);
    }}
  >
    {children}
  </SwipeableAreaV2>
);
