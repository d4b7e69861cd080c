import { useInjectReducer, useInjectSaga } from '@/core/store';
import * as line from './line-event-container';
import * as live from './live-event-container';
import { lineEventContainerSaga, liveEventContainerSaga } from './workflow';

/**
 * Registers the slices for upcoming and for live events together. The screen for upcoming events needs both, because it
 * stays open when its event starts.
 */
export const useOpenEventContainers = () => {
  useInjectReducer({ key: line.sliceKey, reducer: line.reducer });
  useInjectReducer({ key: live.sliceKey, reducer: live.reducer });
  useInjectSaga({ key: line.sliceKey, saga: lineEventContainerSaga });
  useInjectSaga({ key: live.sliceKey, saga: liveEventContainerSaga });
};
