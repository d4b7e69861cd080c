import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid, isScreenAvailable } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { AccountPage } from '../page/AccountPage';

/**
 * Shown if the server has refused the user's personal data. Advises the user to write to support, and has a button that
 * opens the chat.
 */
export const VerificationConfirmationScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  return (
    <AccountPage title={get('verification')} exit>
      <AlertComponent
        type="PRIMARY"
        icon="AlertStatus"
        title={get('confirmation required')}
        subtitle={get('it is necessary to additionally confirm the data through technical support')}
        containerStyle={styles.alert}
      />
      {isScreenAvailable(CommonScreenName.LiveChat) && (
        <Button
          text={get('write to support')}
          onPress={() => navigate(CommonScreenName.LiveChat)}
          style={styles.button}
        />
      )}
    </AccountPage>
  );
});

const styles = StyleSheet.create({
  alert: { paddingTop: 40, paddingHorizontal: 16 },
  button: { marginVertical: 12, marginHorizontal: 16 },
});
