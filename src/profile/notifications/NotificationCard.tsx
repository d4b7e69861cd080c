import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { View } from 'react-native';
import { formattedDate, formattedTime } from '@/core/dates/format';
import { useAppDispatch } from '@/core/store';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { messagesProviderActions } from '../messages/slice';
import { useDateInLanguage } from '../useDateInLanguage';

/** Messages that are newer than this show their age, such as "5 hours ago", instead of a date. */
const RECENT_HOURS = 24;

const CreatedAt = observer(({ createdAt }: { createdAt: string }) => {
  const styles = getStyleNotificationCard(useTokenSubTheme());
  const inLanguage = useDateInLanguage();
  const isRecent = useMemo(() => dayjs().diff(createdAt, 'hour') <= RECENT_HOURS, [createdAt]);
  const date = inLanguage(createdAt);
  if (isRecent) {
    // If the server's clock is ahead of the phone's, show "a few seconds ago" instead of a time in the future.
    const isAhead = date.isAfter(dayjs());
    return <Text style={styles.date}>{(isAhead ? inLanguage() : date).fromNow()}</Text>;
  }
  return (
    <View style={styles.timeAndDate}>
      <Text style={styles.date}>{`${formattedTime(date)},`}</Text>
      <Text style={styles.date}>{formattedDate(date)}</Text>
    </View>
  );
});

interface NotificationCardProps {
  id: string | number;
  title: string;
  text: string;
  /** True if the message is unread. */
  showMark: boolean;
  createdAt?: string;
}

export const NotificationCard = observer(
  ({ id, title, text, showMark, createdAt }: NotificationCardProps) => {
    const tokens = useTokenSubTheme();
    const dispatch = useAppDispatch();
    const styles = getStyleNotificationCard(tokens);
    const { Primary, Secondary } = tokens.Content;
    return (
      <Touchable
        role={showMark ? 'button' : undefined}
        disabled={!showMark}
        fades
        onPress={() => void dispatch(messagesProviderActions.setReadMessage({ messageId: id }))}
        style={[styles.card, showMark && styles.unread]}
        testID="notifications.card"
      >
        <View style={styles.badge}>
          <Icon name="NotificationsBell" size={16} color={showMark ? Primary : Secondary} />
        </View>
        <View style={styles.content}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>{text}</Text>
          {!!createdAt && <CreatedAt createdAt={createdAt} />}
        </View>
      </Touchable>
    );
  },
);

const getStyleNotificationCard = makeStyleSheetFromTheme(({ Content, Surface, Divider }) => ({
  card: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  unread: { backgroundColor: Surface.ShadowSecondary },
  badge: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Surface.ShadowSecondary,
  },
  content: {
    flex: 1,
    gap: 4,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: Divider.Primary,
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: Content.Primary },
  text: { fontSize: 14, lineHeight: 20, color: Content.Secondary },
  timeAndDate: { flexDirection: 'row', gap: 4 },
  date: { fontSize: 12, lineHeight: 16, color: Content.Secondary },
}));
