import { observer } from 'mobx-react-lite';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button, useChangeButtonOpenKeyboardStyle } from '@/ui/buttons';
import { FormScroll } from '@/ui/screen';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Captcha } from '../captcha/Captcha';
import { captchaProviderActions } from '../captcha/slice';
import { AccountPage } from '../page/AccountPage';
import { selectChangePassword } from '../provider/selectors';
import { accountProviderActions } from '../provider/slice';
import { EChangePassword } from '../vocabulary';
import { type PasswordField, SectionPasswordInput } from './SectionPasswordInput';

const SECTION_PASSWORD_DATA: PasswordField[] = [
  { customType: EChangePassword.OLD, placeholder: 'old password' },
  { customType: EChangePassword.RENEWED, placeholder: 'renewed password' },
  { customType: EChangePassword.CONFIRM, placeholder: 'repeat new password' },
];

const useSendPassword = () => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const isIncomplete = useAppSelector((state) => selectChangePassword(state).isDisabledBtn);
  const isSending = useAppSelector((state) => selectChangePassword(state).fetchItem.loading);
  const [isSolving, setIsSolving] = useState(false);

  return {
    isIncomplete,
    // Block the button while a request runs. A second request would fail, because the password that the user typed as
    // the current one is no longer valid.
    isBusy: isSolving || isSending,
    isSolving,
    start: () => {
      setIsSolving(true);
      void reportEvent(EAPP_METRICA_EVENTS.SUBMIT_PASSWORD);
    },
    giveUp: () => setIsSolving(false),
    fail: () => {
      setIsSolving(false);
      if (isIncomplete) return;
      const error = { type: EChangePassword.OLD, text: 'something went wrong try again' } as const;
      dispatch(accountProviderActions.getChangePasswordError([error]));
      dispatch(accountProviderActions.setDisabledBtn(false));
    },
    send: (token: string) => {
      setIsSolving(false);
      // The user may have changed the fields while the captcha was open, so check them again.
      if (isIncomplete) return;
      dispatch(captchaProviderActions.setGoogleCaptchaInfo({ response: token }));
      dispatch(accountProviderActions.setReCaptchaToken(token));
      dispatch(accountProviderActions.fetchChangePassword());
    },
  };
};

/** The form for a new password. Its button starts a captcha, and the request is sent when the captcha is solved. */
const SectionPassword = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleSectionPassword(tokens);
  const footerStyle = useChangeButtonOpenKeyboardStyle(true);
  const buttonStyle = useChangeButtonOpenKeyboardStyle();
  const { isIncomplete, isBusy, isSolving, start, giveUp, fail, send } = useSendPassword();

  return (
    <>
      <FormScroll style={styles.scroll} contentContainerStyle={styles.form}>
        <TextComponent
          text={get('password change')}
          size="xxl24"
          weightType="bold"
          height="xl"
          color={tokens.Content.Primary}
          style={styles.heading}
        />
        {SECTION_PASSWORD_DATA.map((field, index) => (
          <Fragment key={field.customType}>
            {index === 1 && <View style={styles.divider} />}
            <SectionPasswordInput {...field} />
          </Fragment>
        ))}
      </FormScroll>
      <Animated.View style={[styles.footer, footerStyle]}>
        <Button
          animated
          borderRadius={buttonStyle}
          text={get('change password')}
          disabled={isIncomplete}
          loading={isBusy}
          onPress={start}
        />
      </Animated.View>
      {isSolving && <Captcha onSolve={send} onClose={giveUp} onFail={fail} />}
    </>
  );
});

export const ChangePasswordScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const dispatch = useAppDispatch();
  const isSending = useAppSelector((state) => selectChangePassword(state).fetchItem.loading);

  const leave = () => {
    // Clear the errors of the form. Don't do this while a request is running, because `usePasswordResult` would mistake
    // this action for the result of the request.
    if (!isSending) dispatch(accountProviderActions.fetchChangePasswordSuccess(false));
    goBack();
  };

  return (
    <AccountPage title={get('password change')} onLeave={leave}>
      <SectionPassword />
    </AccountPage>
  );
});

const getStyleSectionPassword = makeStyleSheetFromTheme(({ Divider }) => ({
  scroll: { flex: 1 },
  form: { gap: 12, paddingHorizontal: 16, paddingBottom: 12 },
  heading: { marginTop: 20, marginBottom: 12 },
  divider: { height: 1, backgroundColor: Divider.Primary },
  footer: { paddingTop: 12 },
}));
