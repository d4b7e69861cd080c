import { useInjectReducer, useInjectSaga } from '@/core/store';
import * as line from './line-event-container';
import * as live from './live-event-container';
import { lineEventContainerSaga, liveEventContainerSaga } from './workflow';

/**
 * Registers both slices together, because the screen for upcoming events also reads the slice for live events if its
 * event has started.
 */
export const useOpenEventContainers = () => {
  useInjectReducer({ key: line.sliceKey, reducer: line.reducer });
  useInjectReducer({ key: live.sliceKey, reducer: live.reducer });
  useInjectSaga({ key: line.sliceKey, saga: lineEventContainerSaga });
  useInjectSaga({ key: live.sliceKey, saga: liveEventContainerSaga });
};
