import { observer } from 'mobx-react-lite';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RoundButton } from '@/ui/buttons';
import { Icon } from '@/ui/icon';
import { useTokenSubTheme } from '@/ui/theme';

/** The way to the user's messages. */
export const NotificationsBell = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Primary } = useTokenSubTheme().Content;
  const pressing = {
    accessibilityLabel: get('notifications'),
    onPress: () => navigate(CommonScreenName.Notifications),
  };
  if (globalConfig.FEATURE_FLAGS.PROFILE_MAIN)
    return <RoundButton type="DEFAULT" iconName="NotificationFilled" {...pressing} />;
  return <Icon name="NotificationsBell" color={Primary} testID="profile.notifications.logo" {...pressing} />;
});
