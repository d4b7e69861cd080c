import { StyleSheet, View } from 'react-native';
import { AmountKeyboardButton, type FormCallbacks } from './AmountKeyboardButton';

/** One column of the amount keyboard, from top to bottom. */
export const AmountKeyboardButtonLine = ({
  buttons,
  ...callbacks
}: FormCallbacks & { buttons: readonly string[] }) => (
  <View style={styles.column}>
    {buttons.map((value) => (
      <AmountKeyboardButton key={value} value={value} {...callbacks} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { flexShrink: 1, alignItems: 'center' } });
