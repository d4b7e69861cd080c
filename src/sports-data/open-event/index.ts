import { useInjectReducer, useInjectSaga } from '@/core/store';
import * as line from './line-event-container';
import * as live from './live-event-container';
import { lineEventContainerSaga, liveEventContainerSaga } from './workflow';

/** Both from the start: a live event can stand on the line screen, whose tabs then write to the live slice. */
export const useOpenEventContainers = () => {
  useInjectReducer({ key: line.sliceKey, reducer: line.reducer });
  useInjectReducer({ key: live.sliceKey, reducer: live.reducer });
  useInjectSaga({ key: line.sliceKey, saga: lineEventContainerSaga });
  useInjectSaga({ key: live.sliceKey, saga: liveEventContainerSaga });
};
