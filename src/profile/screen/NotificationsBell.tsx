import { observer } from 'mobx-react-lite';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RoundButton } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';
import { selectNotificationGeneralUnread } from '../messages/selectors';

/** The button that opens the messages, with a mark if some are unread. */
export const NotificationsBell = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Primary, Secondary } = useTokenSubTheme().Content;
  const hasUnread = (useAppSelector(selectNotificationGeneralUnread) ?? 0) > 0;
  const pressing = {
    accessibilityLabel: get('notifications'),
    onPress: () => navigate(CommonScreenName.Notifications),
  };
  if (globalConfig.FEATURE_FLAGS.PROFILE_MAIN)
    return (
      <RoundButton
        type="DEFAULT"
        iconName={hasUnread ? 'NotificationsBellActive' : 'NotificationFilled'}
        {...pressing}
      />
    );
  return (
    <Icon
      name={hasUnread ? 'NotificationsBellActive' : 'NotificationsBell'}
      size={20}
      color={hasUnread ? Primary : Secondary}
      testID="profile.notifications.logo"
      {...pressing}
    />
  );
});
