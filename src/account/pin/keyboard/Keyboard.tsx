import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { namesOf } from '@/core/utils/names-of';
import { AmountKeyboardButtonLine, type FormCallbacks } from '@/ui/controls/amount-keyboard';
import { ICodePassStoreTid } from '../../lock/code-pass-store';
import { ECodePassTypes } from '../code-pass-types';
import { ICodePassVMTId } from '../code-pass-vm';
import { PassKeyboardButtonsLine } from './PassKeyboardButtonsLine';
import { biometricIcons, DELETE } from './pass-keys';

/** What the keypad is for: the PIN that locks the app, or an amount of money. */
export const EKeyboardType = namesOf('PASSCODE', 'AMOUNT');
export type EKeyboardType = keyof typeof EKeyboardType;

const KEYBOARD_LINE = { PASSCODE: PassKeyboardButtonsLine, AMOUNT: AmountKeyboardButtonLine };

export const DEFAULT_BUTTONS = [
  ['1', '4', '7'],
  ['2', '5', '8', '0'],
  ['3', '6', '9'],
] as const;

interface FrameProps extends FormCallbacks {
  containerStyle?: StyleProp<ViewStyle>;
}

interface KeyboardProps extends FrameProps {
  type: EKeyboardType;
}

/**
 * Draws the keys row by row, so that screen readers and the Tab key follow the rows. `left` and `right` are the keys
 * beside the "0".
 */
const Rows = ({
  type,
  left,
  right,
  containerStyle,
  ...callbacks
}: KeyboardProps & { left: string; right: string }) => {
  const Line = KEYBOARD_LINE[type];
  const [first, second, third] = DEFAULT_BUTTONS;
  const columns = [[...first, left], second, [...third, right]];
  return (
    <View style={[styles.container, containerStyle]}>
      {second.map((digit, row) => (
        <View key={digit} style={styles.row}>
          {columns.map((column, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the columns never change their order
            <Line key={index} buttons={column.slice(row, row + 1)} {...callbacks} />
          ))}
        </View>
      ))}
    </View>
  );
};

const PassKeyboard = observer((props: FrameProps) => {
  const { codePassType, passPoints, showExtraButtonOnKeyboard } = useInject(ICodePassVMTId);
  const { biometricEnabled, biometryType } = useInject(ICodePassStoreTid);
  const canUnlock = codePassType === ECodePassTypes.Check && biometricEnabled && !passPoints[0];
  const biometricKey = canUnlock && biometryType ? biometricIcons[biometryType] : undefined;
  return <Rows {...props} type="PASSCODE" left={showExtraButtonOnKeyboard} right={biometricKey ?? DELETE} />;
});

export const Keyboard = ({ type, ...props }: KeyboardProps) =>
  type === 'AMOUNT' ? <Rows {...props} type={type} left="." right={DELETE} /> : <PassKeyboard {...props} />;

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
});
