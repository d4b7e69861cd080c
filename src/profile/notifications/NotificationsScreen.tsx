import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EmptyList } from '@/ui/blocks/EmptyList';
import { RoundButton } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { NavigationRightBlock } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { WindowedList } from '@/ui/windowed-list';
import {
  getMessages,
  getMessagesIds,
  getMessagesPageFetchItems,
  getMessagesPageHasMore,
  getMessagesPagePagination,
} from '../messages/selectors';
import { messagesProviderActions as actions } from '../messages/slice';
import { ENotificationLayouts } from '../messages/state';
import { TitledPage } from '../page/TitledPage';
import { PARTICULAR_FETCH_MESSAGE_PROPS } from './filters';
import { NotificationCard } from './NotificationCard';

const NotificationsRightComponent = observer(({ onPress }: { onPress: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Primary } = useTokenSubTheme().Content;
  const pressing = { accessibilityLabel: get('mark all as read'), onPress };
  if (!globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK) {
    return <Icon name="MarkAsRead" color={Primary} style={styles.alone} {...pressing} />;
  }
  return (
    <NavigationRightBlock leftButton={<RoundButton type="DEFAULT" iconName="MarkAsRead" {...pressing} />} />
  );
});

const Message = ({ id }: { id: string | number }) => {
  const message = useAppSelector((state) => getMessages(state)[id]);
  if (!message) return null;
  const { header, rendered_text, created_at, isRead } = message;
  return (
    <NotificationCard id={id} title={header} text={rendered_text} createdAt={created_at} showMark={!isRead} />
  );
};

const renderMessage = ({ item }: { item: string | number }) => <Message id={item} />;

const layoutType = ENotificationLayouts.NOTIFICATIONS_PAGE;

/** Loads the first page of the user's messages, and returns a function that loads the next one. */
const usePages = () => {
  const dispatch = useAppDispatch();
  const pagination = useAppSelector(getMessagesPagePagination);
  const hasMore = useAppSelector(getMessagesPageHasMore);
  const { loading, error } = useAppSelector(getMessagesPageFetchItems);

  const fetchPage = useCallback(() => {
    const { offset, limit } = pagination;
    const req = { offset, limit, from: '', to: '', ...PARTICULAR_FETCH_MESSAGE_PROPS.ALL };
    dispatch(actions.fetchMessages({ layoutType, req }));
  }, [dispatch, pagination]);

  useEffect(() => void dispatch(actions.clearMessages({ layoutType })), [dispatch]);
  // When the user opens the screen again, this effect runs twice: first with the old `pagination`, and then with the
  // one that `clearMessages` has reset. The second request, for the first page, cancels the first one.
  useEffect(fetchPage, [fetchPage]);

  return () => {
    if (loading) return;
    if (error) fetchPage();
    else if (hasMore) dispatch(actions.setPaginationPage({ offset: pagination.offset + pagination.limit }));
  };
};

/**
 * The list of messages that the bookmaker has sent to the user. Each row reads its own message from the store, so the
 * whole list re-renders only when messages are added, removed or moved.
 */
const Notifications = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const ids = useAppSelector((state) => getMessagesIds(state, ENotificationLayouts.NOTIFICATIONS_PAGE));
  const { loading, error } = useAppSelector(getMessagesPageFetchItems);
  const showMore = usePages();
  if (ids.length === 0) {
    return (
      <EmptyList
        isAwaited={loading || !!error}
        hasFailed={!!error}
        icon="Notification"
        title={get('display notifications')}
      />
    );
  }
  return (
    <WindowedList
      data={ids}
      keyExtractor={String}
      renderItem={renderMessage}
      onEndReached={showMore}
      onEndReachedThreshold={0.2}
      bounces={false}
    />
  );
});

/** Lists the messages that the bookmaker has sent to the user. */
export const NotificationsScreen = () => {
  const dispatch = useAppDispatch();
  const markAllRead = () => void dispatch(actions.setReadMessages());
  return (
    <TitledPage title="notifications" rightComponent={<NotificationsRightComponent onPress={markAllRead} />}>
      <Notifications />
    </TitledPage>
  );
};

const styles = StyleSheet.create({ alone: { marginLeft: 'auto' } });
