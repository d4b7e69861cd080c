import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';

/** The dimmed screen around what lies over it. A press there closes that; the keyboard has Escape. */
export const Outside = observer(({ onPress }: { onPress: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <Pressable
      style={styles.area}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={get('close')}
      tabIndex={-1}
    />
  );
});

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
