import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { globalConfig } from '@/core/config';
import { Icon } from '@/ui/icon';

export interface EventFeaturesFlags {
  broadcastEnabled?: boolean;
  h2hEnabled?: boolean;
  liveTrackerEnabled?: boolean;
}

interface EventFeaturesProps extends EventFeaturesFlags {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Icons for an event's broadcast, head-to-head statistics and live tracker. */
export const EventFeatures = memo(
  ({ broadcastEnabled, h2hEnabled, liveTrackerEnabled, containerStyle }: EventFeaturesProps) =>
    globalConfig.FEATURE_FLAGS.BROADCAST_AVAILABILITY_ENABLED && (
      <View style={[styles.row, containerStyle]}>
        {broadcastEnabled && <Icon name="Translation" />}
        {h2hEnabled && <Icon name="H2H" />}
        {liveTrackerEnabled && <Icon name="LiveTracker" />}
      </View>
    ),
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
