import { isFeatureFlagEnabledSaga } from '@/core/config';
import { call, select, take } from '@/core/store/effects';
import { selectCommonDataFetchItems, selectTopTagId } from './selectors';
import { commonDataProviderActions as actions } from './slice';

/**
 * Returns the id of the tag with which the server marks important ("top") events. Without this id, the server would
 * return all events instead of these. While the app starts, waits until the id has loaded or its request has failed.
 */
export function* awaitTopTagId(): Generator<unknown, number | null, never> {
  const areTagsEnabled = yield* call(isFeatureFlagEnabledSaga, 'ENTITY_TAGS_ENABLED');
  while (true) {
    const topTagId = yield* select(selectTopTagId);
    const { loaded, error } = yield* select(selectCommonDataFetchItems);
    if (topTagId || loaded || error || !areTagsEnabled) return topTagId;
    yield take([
      actions.setCommonDataEntries,
      actions.setCommonDataEntriesV2,
      actions.fetchCommonDataSuccess,
      actions.fetchCommonDataSuccessNew,
      actions.fetchCommonDataError,
    ]);
  }
}
