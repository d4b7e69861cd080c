import { accountProviderActions } from '@/account/provider/slice';
import { untilLogOut } from '@/account/provider/until-log-out';
import { ApiManager, MessagesApi } from '@/api';
import { getErrorOrUnknown, isRepeatUseless } from '@/api/errors';
import { cancellable } from '@/core/store/cancellable';
import { call, put, select, takeEvery, takeLatest } from '@/core/store/effects';
import { untilAnswered } from '@/core/store/until-answered';
import { selectCurrentLangCode } from '@/localization/languages';
import { messagesProviderActions as actions, type MessagesQuery } from './slice';

const getApi = () => ApiManager.getApi(MessagesApi);

const getMessageList = (query: MessagesQuery & { locale: string }) =>
  cancellable((signal) => getApi().getMessageList(query, { signal }));

const getMessageCount = () => cancellable((signal) => getApi().getMessageCount({ signal }));

function* fetchMessagesSaga({ payload }: ReturnType<typeof actions.fetchMessages>) {
  const { req: reqFetchParams, layoutType } = payload;
  yield put(actions.fetchMessagesToGeneral({ reqFetchParams, layoutType }));
}

function* fetchMessagesToGeneralSaga({ payload }: ReturnType<typeof actions.fetchMessagesToGeneral>) {
  const { reqFetchParams, layoutType } = payload;
  try {
    const locale = yield* select(selectCurrentLangCode);
    const { data: resData } = yield* call(getMessageList, {
      ...reqFetchParams,
      locale,
    });
    yield put(actions.fetchMessagesToGeneralSuccess({ ...resData, layoutType }));
    yield put(actions.fetchMessageSuccess({ resData, layoutType }));
    return true;
  } catch (error) {
    const errorData = getErrorOrUnknown(error);
    yield put(actions.fetchMessagesToGeneralError(errorData));
    yield put(actions.fetchMessageError({ errorData, layoutType }));
    return isRepeatUseless(error);
  }
}

function* fetchCountNotificationsSaga() {
  try {
    const { data } = yield* call(getMessageCount);
    yield put(actions.fetchCountNotificationsSuccess(data));
    return true;
  } catch (error) {
    yield put(actions.fetchCountNotificationsError(getErrorOrUnknown(error)));
    return isRepeatUseless(error);
  }
}

function* fetchCountsOfUserSaga({ payload }: ReturnType<typeof accountProviderActions.getUserSuccess>) {
  if (payload.user) yield call(fetchCountNotificationsSaga);
}

// Marks a message as read. The request reaches the server even if the user logs out in the meantime, because only
// `cancellable` requests are aborted then.
function* setReadMessageSaga({ payload }: ReturnType<typeof actions.setReadMessage>) {
  try {
    yield call(() => getApi().markAsRead(payload));
    yield put(actions.setReadMessageSuccess());
  } catch (error) {
    const { messageId } = payload;
    yield put(actions.setReadMessageError({ errorData: getErrorOrUnknown(error), messageId }));
  }
}

function* setReadMessagesSaga() {
  try {
    yield call(() => getApi().readAllMessages());
    yield put(actions.setReadMessagesSuccess());
  } catch (error) {
    yield put(actions.setReadMessagesError({ errorData: getErrorOrUnknown(error) }));
  }
}

export const messagesProviderSaga = untilLogOut(function* () {
  yield takeLatest(actions.fetchMessages, fetchMessagesSaga);
  yield takeLatest(actions.fetchMessagesToGeneral, untilAnswered(fetchMessagesToGeneralSaga));
  yield takeLatest(actions.fetchCountNotifications, untilAnswered(fetchCountNotificationsSaga));
  yield takeLatest(accountProviderActions.getUserSuccess, fetchCountsOfUserSaga);
  // The user may open several messages quickly. Handle the response for each of them, because a message must become
  // unread again if the server refuses to mark it as read.
  yield takeEvery(actions.setReadMessage, setReadMessageSaga);
  yield takeLatest(actions.setReadMessages, setReadMessagesSaga);
});
