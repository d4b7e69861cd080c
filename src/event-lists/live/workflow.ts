import { globalConfig } from '@/core/config';
import { put, takeEvery } from '@/core/store/effects';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { liveContainerActions as actions } from './slice';

const sideEffects = { onSuccess: actions.fetchLiveSuccess, onError: actions.fetchLiveError };

function* fetchLiveSaga({ payload }: ReturnType<typeof actions.fetchLive>) {
  const params = {
    withCompetitorsLogo: false,
    includeSubsports: globalConfig.FEATURE_FLAGS.GENERIC_SPORT_ENABLED,
    withLinkedEvents: false,
  };
  yield put(eventsProviderActions.fetchEvents({ reqData: payload, sideEffects, params }));
}

export function* liveContainerSaga() {
  yield takeEvery([actions.fetchLive, actions.refreshLive], fetchLiveSaga);
}
