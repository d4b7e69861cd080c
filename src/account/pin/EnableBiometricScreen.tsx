import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { isIOS } from '@/platform/operating-system';
import { AlertComponent } from '@/ui/blocks';
import { Button } from '@/ui/buttons';
import { ICodePassStoreTid } from '../lock/code-pass-store';
import { AccountPage } from '../page/AccountPage';
import { ECodePassTypes, TITLE } from './code-pass-types';
import { ICodePassVMTId } from './code-pass-vm';

/** Offers biometric unlock to a user who has just set a PIN. */
export const EnableBiometricScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { available, biometryType, codePassEnabled, setBiometricHintShowed } = useInject(ICodePassStoreTid);
  const { toggleBiometric, skip } = useInject(ICodePassVMTId);
  const hasFaceId = isIOS && biometryType !== 'TouchID';

  const enable = () => {
    if (codePassEnabled) void toggleBiometric(skip);
    else navigate(CommonScreenName.CodePassSettings, { codePassType: ECodePassTypes.Create });
  };
  const leave = () => {
    setBiometricHintShowed(true);
    skip();
  };

  return (
    <AccountPage title={get(TITLE.Create)} exit onLeave={leave}>
      <AlertComponent
        type="PRIMARY"
        icon={hasFaceId ? 'FaceId' : 'TouchId'}
        title={get('enable faceID')}
        subtitle={get(hasFaceId ? 'use faceID' : 'use biometrics')}
        containerStyle={styles.alert}
      />
      <View style={styles.buttons}>
        <Button text={get('enable')} disabled={!available} onPress={enable} />
        <Button type="SECONDARY" text={get('skip')} onPress={leave} />
      </View>
    </AccountPage>
  );
});

const styles = StyleSheet.create({
  alert: { paddingTop: 40, paddingHorizontal: 16 },
  buttons: { gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
});
