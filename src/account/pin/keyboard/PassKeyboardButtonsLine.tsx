import { StyleSheet, View } from 'react-native';
import { PassKeyboardButton } from './PassKeyboardButton';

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
