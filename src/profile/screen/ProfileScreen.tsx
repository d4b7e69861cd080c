import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { selectAccountUser } from '@/account/provider/selectors';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RoundButton } from '@/ui/buttons';
import { NavBar, NavigationBack } from '@/ui/header';
import { Icon } from '@/ui/icon';
import { PageTitle } from '@/ui/page-title';
import { NavigationRightBlock, NavigationTitleHeader, ScreenContainer } from '@/ui/screen';
import { useTokenSubTheme } from '@/ui/theme';
import { selectNotificationGeneralUnread } from '../messages/selectors';
import { useIsUserKnown } from '../useIsUserKnown';
import { ProfileMenu } from './ProfileMenu';

/** The button that opens the messages, with a mark if some are unread. */
const NotificationsBell = observer(() => {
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

const FlatProfile = observer(() => {
  const isUserKnown = useIsUserKnown();
  const { BgSecondary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <ScreenContainer hasTopInset topInsetColor={backgroundColor} style={{ backgroundColor }}>
      <PageTitle title={useInject(ILocalizationServiceTid).get('profile')} />
      <NavBar rightComponent={isUserKnown && <NavigationRightBlock leftButton={<NotificationsBell />} />} />
      <ProfileMenu />
    </ScreenContainer>
  );
});

const CardProfile = observer(() => {
  const user = useAppSelector(selectAccountUser);
  const { get } = useInject(ILocalizationServiceTid);
  const { BgPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View style={[styles.page, { backgroundColor }]} testID="profile.screen">
      <NavBar
        background
        leftComponent={<NavigationBack exit testID="profile.close_button" />}
        centerComponent={
          <NavigationTitleHeader
            title={user ? `ID ${user.login}` : get('profile')}
            windowTitle={get('profile')}
            testID="profile.home.title"
          />
        }
        rightComponent={!!user && <NavigationRightBlock leftButton={<NotificationsBell />} />}
      />
      <ProfileMenu />
    </View>
  );
});

export const Profile = () => (globalConfig.FEATURE_FLAGS.PROFILE_MAIN ? <FlatProfile /> : <CardProfile />);

/** The profile of a user or guest, with the menu of all settings. */
export const ProfileScreen = () => (
  <ScreenContainer>
    <Profile />
  </ScreenContainer>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
