import { put, takeEvery } from '@/core/store/effects';
import { eventsProviderActions } from '../events/store/slice';
import type { createEventContainer } from './create-event-container';
import * as line from './line-event-container';
import * as live from './live-event-container';

type ContainerActions = ReturnType<typeof createEventContainer>['actions'];

/** Creates the workflow that loads an event for the page that shows it. */
const makeWorkflow = ({ fetchEvent, fetchEventSuccess, fetchEventError }: ContainerActions) => {
  const sideEffects = { onSuccess: fetchEventSuccess, onError: fetchEventError };

  function* fetchEventSaga({ payload }: ReturnType<typeof fetchEvent>) {
    yield put(eventsProviderActions.fetchEvent({ reqData: payload, sideEffects }));
  }

  return function* () {
    yield takeEvery(fetchEvent, fetchEventSaga);
  };
};

export const lineEventContainerSaga = makeWorkflow(line.eventContainerActions);
export const liveEventContainerSaga = makeWorkflow(live.eventContainerActions);
