import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IAuthorizationPageVMTid } from '@/account/sign-in-pages/authorization-page-vm';
import { useOpenAuthorization } from '@/account/sign-in-prompts/useOpenAuthorization';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { EAuthType } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** Invites guests to log in or sign up. */
export const Greetings = observer(({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { clear } = useInject(IAuthorizationPageVMTid);
  const openAuthorization = useOpenAuthorization();
  const tokens = useTokenSubTheme();
  const styles = getStyleGreetings(tokens);
  const isFlat = globalConfig.FEATURE_FLAGS.PROFILE_MAIN;
  const size = isFlat ? 'L' : 'S';

  const openPage = (type: EAuthType) => () => {
    // Reset the log-in screen. Otherwise, it might still show the web page that the user left, such as a half-completed
    // sign-up.
    clear();
    openAuthorization(type);
  };

  return (
    <View
      style={[isFlat ? styles.flatBlock : styles.cardBlock, containerStyle]}
      testID="profile.greetings_block"
    >
      {!isFlat && (
        <TextComponent
          text={get('welcome to Quelmar')}
          size="xl20"
          weightType="bold"
          color={tokens.Content.Primary}
          textStyle={styles.centered}
          testID="profile.greetings_block.title"
        />
      )}
      <TextComponent
        text={get(
          isFlat
            ? 'register or log in for full access'
            : 'login or register to place bets, play casino and quick games',
        )}
        size={isFlat ? 'l16' : 'm14'}
        weightType="regular"
        color={tokens.Content.Primary}
        style={!isFlat && styles.cardSubtitle}
        textStyle={styles.centered}
        testID="profile.greetings_block.subtitle"
      />
      <View style={styles.buttons}>
        <Button
          type="SECONDARY"
          size={size}
          text={get('log in')}
          onPress={openPage(EAuthType.LOGIN)}
          style={styles.button}
          testID="profile.login_button.title"
        />
        <Button
          size={size}
          text={get('sign up')}
          onPress={openPage(EAuthType.SIGNUP)}
          style={styles.button}
          testID="profile.registration_button.title"
        />
      </View>
    </View>
  );
});

const getStyleGreetings = makeStyleSheetFromTheme(({ Surface }) => ({
  flatBlock: { marginTop: 'auto', gap: 16, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 },
  cardBlock: { paddingHorizontal: 12, paddingBottom: 12, backgroundColor: Surface.BgTertiary },
  cardSubtitle: { marginTop: 8, marginBottom: 16 },
  centered: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: '48%' },
}));
