import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Touchable } from '@/ui/touchable';

/**
 * The dimmed area around a panel or modal. Pressing it closes the panel or modal. The Tab key skips this area, because
 * keyboard users can close both with the Escape key.
 */
export const Outside = observer(({ onPress }: { onPress: () => void }) => {
  const { get } = useInject(ILocalizationServiceTid);
  return (
    <Touchable
      style={styles.area}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={get('close')}
      tabIndex={-1}
    />
  );
});

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, cursor: 'auto' } });
