import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon, type IconName } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

export const EButtonSocialLoginType = namesOf('GOOGLE', 'VK', 'APPLE', 'YANDEX');
export type EButtonSocialLoginType = keyof typeof EButtonSocialLoginType;

const buttonSocialLoginData = {
  GOOGLE: { icon: 'Google', social: 'Google' },
  VK: { icon: 'VK', social: 'VK' },
  APPLE: { icon: 'Apple', social: 'Apple' },
  YANDEX: { icon: 'Yandex', social: 'Yandex' },
} as const satisfies Record<EButtonSocialLoginType, { icon: IconName; social: string }>;

interface ButtonSocialLoginProps {
  type: EButtonSocialLoginType;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** @kept Only the gallery of components (`src/previews/`) shows this button. */
export const ButtonSocialLogin = observer(({ type, onPress, style }: ButtonSocialLoginProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Surface, Content } = useTokenSubTheme();
  const { icon, social } = buttonSocialLoginData[type];
  const text = {
    size: 'm14',
    weightType: 'semibold',
    height: 'm',
    color: Content.Primary,
    withoutContainer: true,
  } as const;
  return (
    <Touchable
      role="button"
      fades
      onPress={onPress}
      style={[styles.button, { borderColor: Surface.ShadowPrimary }, style]}
    >
      <Icon name={icon} size={20} style={styles.icon} />
      <TextComponent {...text} text={get('sign in')} />
      <TextComponent {...text} text={social} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
    width: '100%',
    height: 52,
    paddingHorizontal: 19,
    paddingVertical: 15,
    borderWidth: 1,
    borderRadius: 16,
  },
  icon: { position: 'absolute', left: 19, top: 15 },
});
