import { StyleSheet } from 'react-native';
import { SkeletonBlock, SkeletonMask } from '@/ui/loaders';

/** A placeholder for the top bar's right side while the user's data is loading. */
export const AwaitedData = () => (
  <SkeletonMask style={styles.container}>
    <SkeletonBlock style={styles.pill} />
  </SkeletonMask>
);

const styles = StyleSheet.create({
  container: { flexShrink: 1 },
  pill: { width: 112, height: 32, borderRadius: 16 },
});
