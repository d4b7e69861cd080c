import { StyleSheet } from 'react-native';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from './layout-service';

/**
 * An invisible view that covers the screen, because only views are notified when the system's bars appear or disappear.
 */
export const InsetsWatcher = () => {
  const { setInsets } = useInject(ILayoutServiceTid);
  return <SafeAreaListener style={styles.cover} onChange={({ insets }) => setInsets(insets)} />;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
