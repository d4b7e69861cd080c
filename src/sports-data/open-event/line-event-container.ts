import { createEventContainer, type EventContainerState } from './create-event-container';
import { EEventTabs } from './event-tabs';

declare module '@/core/store/root-state' {
  interface RootState {
    lineEventContainer: EventContainerState;
  }
}

export const sliceKey = 'lineEventContainer';

export const { actions: eventContainerActions, reducer } = createEventContainer(sliceKey, EEventTabs.Line);
