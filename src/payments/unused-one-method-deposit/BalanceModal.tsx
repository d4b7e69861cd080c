import { observer } from 'mobx-react-lite';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { catchesTalkBack } from '@/platform/touch-layer';
import { Icon, type IconName } from '@/ui/icon';
import { MODAL_TITLE } from '@/ui/overlays/modal';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

export const EBalanceModalTypes = { suceess: 'success', error: 'error' } as const;
export type EBalanceModalTypes = (typeof EBalanceModalTypes)[keyof typeof EBalanceModalTypes];

interface BalanceModalConfig {
  icon: IconName;
  title: TextKey;
  second?: TextKey;
  button: TextKey;
}

const BALANCE_MODAL_CONFIG: Record<EBalanceModalTypes, BalanceModalConfig> = {
  success: { icon: 'Check', title: 'payment success', button: 'payment continue' },
  error: {
    icon: 'Warning',
    title: 'payment canceled',
    second: 'payment technical reasons',
    button: 'payment try again',
  },
};

interface BalanceModalProps {
  type: EBalanceModalTypes;
  closeModal: () => void;
}

/** A dialog with the result of a payment. */
export const BalanceModal = observer(({ type, closeModal }: BalanceModalProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const theme = useSubTheme(subThemeBalanceModal);
  const { icon, title, second, button } = BALANCE_MODAL_CONFIG[type];
  const isSuccess = type === EBalanceModalTypes.suceess;
  return (
    <View {...catchesTalkBack} style={theme.card}>
      <View style={[theme.badge, { backgroundColor: isSuccess ? colors.green[50] : colors.yellow[50] }]}>
        <Icon name={icon} size={20} color={colors.primary[0]} />
      </View>
      <TextComponent
        id={MODAL_TITLE}
        text={get(title)}
        size="l16"
        weightType="bold"
        color={isSuccess ? colors.green[50] : undefined}
        textStyle={theme.text}
      />
      {!!second && (
        <TextComponent text={get(second)} size="m14" height="m" textStyle={theme.text} style={theme.second} />
      )}
      <Touchable role="button" height={20} fades onPress={closeModal}>
        <TextComponent text={get(button)} size="m14" height="m" weightType="semibold" />
      </Touchable>
    </View>
  );
});

interface BalanceModalStyles {
  card: ViewStyle;
  badge: ViewStyle;
  second: ViewStyle;
  text: TextStyle;
}

const subThemeBalanceModal = makeSubThemeTable<BalanceModalStyles>(
  {
    card: {
      alignSelf: 'center',
      alignItems: 'center',
      gap: 12,
      width: '65%',
      padding: 16,
      borderRadius: 16,
      backgroundColor: colors.primary[0],
    },
    badge: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
    second: { width: '80%' },
    text: { textAlign: 'center' },
  },
  { card: { backgroundColor: colors.primary[85] } },
);
