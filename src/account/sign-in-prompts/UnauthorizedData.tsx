import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { IAuthorizationPageVMTid } from '@/account/sign-in-pages/authorization-page-vm';
import { useInject } from '@/core/ioc';
import { EAuthType } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { PillButton } from '@/ui/buttons';
import type { UserBlockProps } from '@/ui/header';
import { useOpenAuthorization } from './useOpenAuthorization';

/** The buttons for log-in and sign-up. Guests see them in the place where signed-in users see their balance. */
export const UnauthorizedData = observer(({ colors: { whiteMode }, type }: UserBlockProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { clear } = useInject(IAuthorizationPageVMTid);
  const openAuthorization = useOpenAuthorization();
  const openPage = (type: EAuthType) => () => {
    // Clear the address of the log-in or sign-up page that the user opened before. Otherwise, the old page would be
    // visible for a moment.
    clear();
    openAuthorization(type);
  };

  return (
    <View style={styles.row}>
      {type !== 'Event' && (
        <PillButton
          type="SECONDARY"
          text={get('log in')}
          whiteMode={whiteMode}
          onPress={openPage(EAuthType.LOGIN)}
        />
      )}
      <PillButton
        text={get('sign up')}
        whiteMode={whiteMode}
        onPress={openPage(EAuthType.SIGNUP)}
        testID="home.registration_button.title"
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
