import { StyleSheet } from 'react-native';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { useInject } from '@/core/ioc';
import { ILayoutServiceTid } from './layout-service';

/** Drawn once over the whole screen: only a view learns when the system's bars come and go. */
export const InsetsWatcher = () => {
  const { setInsets } = useInject(ILayoutServiceTid);
  return <SafeAreaListener style={styles.cover} onChange={({ insets }) => setInsets(insets)} />;
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
