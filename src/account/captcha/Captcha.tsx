import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { jsonParse } from '@/core/utils/json';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { closeKeyboard } from '@/platform/keyboard';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { WebView } from '@/ui/web-view';
import type { CaptchaMessage } from './captcha-page';
import { useCaptchaPage } from './useCaptchaPage';

const VENDORS_SCRIPT = 'https://www.google.com/recaptcha/api.js';

interface CaptchaProps {
  onSolve: (token: string) => void;
  onClose: () => void;
  onFail: () => void;
}

/** Starts the captcha when it is mounted. The user sees it only if the captcha asks them to do something. */
export const Captcha = observer(({ onSolve, onClose, onFail }: CaptchaProps) => {
  const { currentLocale } = useInject(ILocalizationServiceTid);
  const { currentSubThemeSettled } = useInject(ISubThemeServiceTid);
  const [isShown, setIsShown] = useState(false);
  const { CAPTCHA_SCRIPT_URL = VENDORS_SCRIPT, CAPTCHA_KEY = '' } = buildConfig;

  const receive = (text: string) => {
    const message = jsonParse(text) as CaptchaMessage | undefined;
    if (message?.type === 'solved') onSolve(message.token);
    if (message?.type === 'shown') {
      setIsShown(true);
      // The keyboard of the password's text field would cover a part of the captcha.
      closeKeyboard();
    }
    if (message?.type === 'closed') onClose();
    if (message?.type === 'failed') onFail();
  };

  const page = useCaptchaPage(
    {
      address: CAPTCHA_SCRIPT_URL,
      siteKey: CAPTCHA_KEY,
      language: currentLocale,
      colorScheme: currentSubThemeSettled === 'DARK' ? 'dark' : 'light',
    },
    onFail,
  );
  return (
    <View style={[styles.cover, { pointerEvents: isShown ? 'auto' : 'none' }]}>
      <WebView
        {...page}
        htmlBodyBgColor="transparent"
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
        setError={onFail}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill },
});
