import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { useIsGuest } from '../useIsUserKnown';

/** Logs the user out without asking for confirmation. */
export const ExitButton = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { logOut } = useInject(IAuthServiceTid);
  if (useIsGuest()) return null;
  const isFlat = globalConfig.FEATURE_FLAGS.PROFILE_MAIN;
  return (
    <View style={isFlat ? styles.flatPlace : styles.cardPlace}>
      <Button
        size="L"
        type={isFlat ? 'SECONDARY' : 'DESTRUCTIVE'}
        text={get('to exit')}
        onPress={() => void logOut()}
        testID="profile.exit.button"
      />
    </View>
  );
});

const styles = StyleSheet.create({ flatPlace: { padding: 16 }, cardPlace: { paddingHorizontal: 16 } });
