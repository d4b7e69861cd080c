import { StyleSheet, View } from 'react-native';
import type { DrawingProps } from '../frame';
import { IconCurrencyFrame } from './IconCurrencyFrame';

/**
 * A frame around a currency symbol. The symbol lies behind the frame, because browsers can't render views inside an
 * SVG image.
 */
export const IconCurrencyHolderFrame = ({ children, ...props }: DrawingProps) => (
  <View>
    <View style={[StyleSheet.absoluteFill, styles.sign]}>{children}</View>
    <IconCurrencyFrame {...props} />
  </View>
);

const styles = StyleSheet.create({
  sign: { alignItems: 'center', justifyContent: 'center' },
});
