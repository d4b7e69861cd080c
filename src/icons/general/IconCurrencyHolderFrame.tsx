import { StyleSheet, View } from 'react-native';
import type { DrawingProps } from '../frame';
import { IconCurrencyFrame } from './IconCurrencyFrame';

/** The caller's sign shows through the frame: it lies below, for a browser draws no views inside a picture. */
export const IconCurrencyHolderFrame = ({ children, ...props }: DrawingProps) => (
  <View>
    <View style={[StyleSheet.absoluteFill, styles.sign]}>{children}</View>
    <IconCurrencyFrame {...props} />
  </View>
);

const styles = StyleSheet.create({
  sign: { alignItems: 'center', justifyContent: 'center' },
});
