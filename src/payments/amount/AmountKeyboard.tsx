import { StyleSheet, View } from 'react-native';
import { Keyboard } from '@/account/pin/keyboard';
import type { FormCallbacks } from '@/ui/controls/amount-keyboard';
import type { EBalanceFlowTypes } from '../balance-flow-types';
import { QuickInput } from './QuickInput';

/** The keypad, with buttons for common amounts above it. */
export const AmountKeyboard = ({ type, ...callbacks }: FormCallbacks & { type: EBalanceFlowTypes }) => (
  <View style={getStyleAmountKeyboard.container}>
    <QuickInput type={type} />
    <Keyboard type="AMOUNT" containerStyle={getStyleAmountKeyboard.keys} {...callbacks} />
  </View>
);

const getStyleAmountKeyboard = StyleSheet.create({
  container: { height: 280 },
  keys: { marginVertical: 12 },
});
