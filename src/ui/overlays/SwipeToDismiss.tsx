import type { PropsWithChildren } from 'react';
import { scheduleOnRN } from 'react-native-worklets';
import { SwipeableAreaV2 } from '@/ui/swipeable-area';
import type { useMessageTime } from './useMessageTime';

/** Lets the user dismiss a message by swiping it to the left or right. */
export const SwipeToDismiss = ({
  fly,
  finish,
  children,
}: PropsWithChildren<Pick<ReturnType<typeof useMessageTime>, 'fly' | 'finish'>>) => (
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
