import type { RootState } from '@/core/store';
import { put, select, takeEvery } from '@/core/store/effects';
import { defaultParams } from '../events/requests/fetch-payload';
import { selectEventById } from '../events/selectors';
import { eventsProviderActions } from '../events/store/slice';
import { selectCompetitorLogoById } from '../logos/selectors';
import type { createEventContainer } from './create-event-container';
import * as line from './line-event-container';
import * as live from './live-event-container';

type ContainerActions = ReturnType<typeof createEventContainer>['actions'];

const selectAreLogosKnown = (state: RootState, eventId: number) =>
  !!selectEventById(state, eventId)?.competitors.every(({ id }) => selectCompetitorLogoById(state, id));

/** Creates the workflow that loads an event for the page that shows it. */
const makeWorkflow = ({ fetchEvent, fetchEventSuccess, fetchEventError }: ContainerActions) => {
  const sideEffects = { onSuccess: fetchEventSuccess, onError: fetchEventError };

  function* fetchEventSaga({ payload }: ReturnType<typeof fetchEvent>) {
    // Don't request logos that are already stored, because the page requests the event every few seconds, but logos
    // rarely change.
    const withCompetitorsLogo = !(yield* select(selectAreLogosKnown, payload.eventId));
    const params = { ...defaultParams, withCompetitorsLogo };
    yield put(eventsProviderActions.fetchEvent({ reqData: payload, sideEffects, params }));
  }

  return function* () {
    yield takeEvery(fetchEvent, fetchEventSaga);
  };
};

export const lineEventContainerSaga = makeWorkflow(line.eventContainerActions);
export const liveEventContainerSaga = makeWorkflow(live.eventContainerActions);
