import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { CommonScreenName, EAuthType, ELoginNavigationTypes, INavigationServiceTid } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Button, EButtonType } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import {
  colors,
  makeStyleSheetFromTheme,
  makeSubThemeTable,
  useSubTheme,
  useTokenSubTheme,
} from '@/ui/theme';

interface UnauthorizedInfoProps {
  /**
   * Explains why the user needs an account for the requested screen. If this text is given, that screen opens after the
   * log-in. Otherwise, only the log-in page closes.
   */
  label?: TextKey;
  icon?: IconName;
}

export const UnauthorizedInfo = observer(({ label, icon }: UnauthorizedInfoProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  const { signUp } = useSubTheme(theme);
  const loginNavigateType = label ? ELoginNavigationTypes.Next : ELoginNavigationTypes.Back;
  const openPage = (type: EAuthType) => () =>
    navigate(CommonScreenName.Authorization, { type, loginNavigateType });

  return (
    <View style={styles.column}>
      {!!icon && <Icon name={icon} size={64} color={Content.Secondary} style={styles.icon} />}
      <TextComponent
        text={get(label ?? 'login or register for full access to the application')}
        size="m14"
        height="m"
        color={Content.Secondary}
        style={styles.text}
        textStyle={styles.centered}
      />
      <View style={styles.buttons}>
        <Button
          type="SECONDARY"
          text={get('login')}
          onPress={openPage(EAuthType.LOGIN)}
          style={styles.button}
        />
        <Button
          {...signUp}
          text={get('sign up')}
          onPress={openPage(EAuthType.SIGNUP)}
          style={styles.button}
        />
      </View>
    </View>
  );
});

/** Shown to guests instead of a screen that is private in `ScreensNavDict`. This app has no such screens. */
export const UnauthorizedScreen = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { title, text, svg } = useInject(INavigationServiceTid).paramsOfPrivate ?? {};
  const tokens = useTokenSubTheme();
  const { page } = getStyleUnauthorizedScreen(tokens);
  return (
    <View style={page}>
      <TextComponent
        text={get(title as TextKey)}
        size="l16"
        weightType="bold"
        color={tokens.Content.Primary}
        position="left"
      />
      <UnauthorizedInfo label={text as TextKey} icon={svg as IconName} />
    </View>
  );
});

const getStyleUnauthorizedScreen = makeStyleSheetFromTheme(({ Surface }) => ({
  page: { flex: 1, padding: 16, backgroundColor: Surface.BgPrimary },
}));

const theme = makeSubThemeTable<{ signUp: { type: EButtonType; color?: string } }>(
  { signUp: { type: EButtonType.PRIMARY } },
  { signUp: { type: EButtonType.SECONDARY, color: colors.primary[40] } },
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { marginBottom: 16 },
  text: { width: '80%' },
  centered: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  button: { width: '48%' },
});
