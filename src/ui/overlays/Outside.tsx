import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Touchable } from '@/ui/touchable';

/**
 * The dimmed area around a panel or modal, which closes it when pressed. The Tab key skips this area, because Escape
 * does the same.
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
