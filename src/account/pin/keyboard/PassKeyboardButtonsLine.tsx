import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { colors, fonts, makeSubThemeTable, useSubTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { ICodePassVMTId } from '../code-pass-vm';
import { BIOMETRIC_ICONS, type BiometricIcon, DELETE } from './pass-keys';

interface PlainKeyProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

const PlainKey = observer(({ label, onPress, children }: PlainKeyProps) => {
  const theme = useSubTheme(subThemeButton);
  return (
    <Touchable role="button" aria-label={label} fades onPress={onPress} style={theme.container}>
      {children}
    </Touchable>
  );
});

const DigitKey = observer(({ value, onPress }: { value: string; onPress: () => void }) => {
  const theme = useSubTheme(subThemeButton);
  return (
    <Touchable
      role="button"
      aria-label={value}
      // Otherwise, Enter would type a clicked digit again, although most people press it after the last digit of a PIN.
      keepsFocus
      onPress={onPress}
      style={({ pressed }) => [theme.container, pressed ? theme.active : theme.inactive]}
    >
      <Text style={theme.value}>{value}</Text>
    </Touchable>
  );
});

const isBiometric = (value: string): value is BiometricIcon =>
  BIOMETRIC_ICONS.includes(value as BiometricIcon);

const PassKeyboardButton = observer(({ value }: { value: string }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const vm = useInject(ICodePassVMTId);
  const theme = useSubTheme(subThemeButton);
  const color = useTokenSubTheme().Content.Primary;

  if (!value) return <View style={theme.emptyContainer} />;
  if (value === 'forgot the code') {
    return (
      <PlainKey label={get(value)} onPress={vm.onForgotPassPress}>
        <Text style={theme.text}>{get(value)}</Text>
      </PlainKey>
    );
  }
  if (isBiometric(value)) {
    return (
      <PlainKey label={get('enter by biometrics')} onPress={vm.checkBiometricAuthorization}>
        <Icon name={value} size={32} color={color} />
      </PlainKey>
    );
  }
  if (value === DELETE) {
    return (
      <PlainKey label={get('delete')} onPress={vm.removePassCharacter}>
        <Icon name={value} color={color} />
      </PlainKey>
    );
  }
  return <DigitKey value={value} onPress={() => vm.setPassCharacter(value)} />;
});

/** Shows keys of the PIN keypad, one below the other. */
export const PassKeyboardButtonsLine = ({ buttons }: { buttons: readonly string[] }) => (
  <View style={styles.column}>
    {buttons.map((value, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the keys never change their order
      <PassKeyboardButton key={row} value={value} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', marginHorizontal: 12 } });

const { surface, content } = colors;

const emptyContainer: ViewStyle = { width: 78, height: 78, marginVertical: 6 };
const container: ViewStyle = {
  ...emptyContainer,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 39,
};
const value: TextStyle = { color: content.primary, fontSize: 36, lineHeight: 40 };
const text: TextStyle = {
  color: content.primary,
  fontSize: fonts.size.m,
  lineHeight: 20,
  textAlign: 'center',
};

const subThemeButton = makeSubThemeTable(
  {
    emptyContainer,
    container,
    inactive: { backgroundColor: surface.shadowPrimary },
    active: { backgroundColor: surface.shadowPrimaryPressed },
    value,
    text,
  },
  {
    inactive: { backgroundColor: surface.shadowPrimaryDark },
    active: { backgroundColor: surface.shadowPrimaryPressedDark },
    value: { color: content.primaryDark },
    text: { color: content.primaryDark },
  },
);
