import { StyleSheet, View } from 'react-native';
import { Line, Svg } from '@/platform/svg';

/** A dashed line that fills the available width. */
export const Dashes = ({ color }: { color: string }) => (
  <View style={styles.line}>
    <Svg width="100%" height={2}>
      <Line x1={0} y1={1} x2="100%" y2={1} stroke={color} strokeWidth={1} strokeDasharray="8 3" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ line: { flex: 1, alignSelf: 'center' } });
