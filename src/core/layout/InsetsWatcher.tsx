import { StyleSheet } from 'react-native';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from './layout-service';

/** Covers the screen invisibly, because only a view is notified when the system's bars appear or disappear. */
export const InsetsWatcher = () => {
  const { setInsets } = useInject(ILayoutServiceTid);
  return <SafeAreaListener style={styles.cover} onChange={({ insets }) => setInsets(insets)} />;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
