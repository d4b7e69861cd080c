import { createEventContainer, type EventContainerState } from './create-event-container';
import { EEventTabs } from './event-tabs';

declare module '@/core/store/root-state' {
  interface RootState {
    liveEventContainer: EventContainerState;
  }
}

export const sliceKey = 'liveEventContainer';

export const { actions: eventContainerActions, reducer } = createEventContainer(sliceKey, EEventTabs.Live);
