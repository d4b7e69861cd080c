import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { IAuthServiceTid } from '@/account/auth/auth-service';
import { ICodePassStoreTid } from '@/account/pin/code-pass-store';
import { ECodePassTypes } from '@/account/pin/code-pass-types';
import { ICodePassVMTId } from '@/account/pin/code-pass-vm';
import { selectAccountUser } from '@/account/provider/selectors';
import { useOpenAuthorization } from '@/account/sign-in/useOpenAuthorization';
import { useInject } from '@/core/ioc';
import { CommonScreenName, EAuthType, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { TopBar } from '@/ui/header';
import { ScreenContainer } from '@/ui/screen';

const { Verification, ChangePassword, CodePassSettings } = CommonScreenName;

const UserButtons = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { codePassEnabled } = useInject(ICodePassStoreTid);
  const { toggleCodeEnabled } = useInject(ICodePassVMTId);
  const { logOut } = useInject(IAuthServiceTid);
  const changeCode = () => navigate(CodePassSettings, { codePassType: ECodePassTypes.Change });
  return (
    <>
      <Button type="SECONDARY" text={get('pass verification')} onPress={() => navigate(Verification)} />
      <Button type="SECONDARY" text={get('change password')} onPress={() => navigate(ChangePassword)} />
      <Button type="SECONDARY" text={get('enter by code')} onPress={() => toggleCodeEnabled()} />
      {codePassEnabled && <Button type="SECONDARY" text={get('change code')} onPress={changeCode} />}
      <Button type="DESTRUCTIVE" text={get('to exit')} onPress={logOut} />
    </>
  );
});

const GuestButtons = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const openAuthorization = useOpenAuthorization();
  return (
    <>
      <Button type="SECONDARY" text={get('log in')} onPress={() => openAuthorization(EAuthType.LOGIN)} />
      <Button text={get('sign up')} onPress={() => openAuthorization(EAuthType.SIGNUP)} />
    </>
  );
});

/** The ways to all that belongs to the account, until there is a profile. */
export const AccountScreen = () => {
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  return (
    <ScreenContainer hasTopInset>
      <TopBar />
      <View style={styles.buttons}>{isSignedIn ? <UserButtons /> : <GuestButtons />}</View>
    </ScreenContainer>
  );
};

const styles = StyleSheet.create({ buttons: { gap: 12, padding: 16 } });
