import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { type HapticFeedbackType, IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { Button } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

const columns: HapticFeedbackType[][] = [
  ['impactLight', 'impactMedium', 'impactHeavy', 'rigid'],
  ['soft', 'notificationSuccess', 'notificationWarning', 'notificationError'],
];

/** Buttons that play each type of vibration on a phone. */
export const HapticFeedback = observer(() => {
  const { callHapticFeedback } = useInject(IHapticFeedbackServiceTid);
  const { Surface } = useTokenSubTheme();
  return (
    <View style={styles.panel}>
      <TextComponent text="HapticFeedback" size="m14" color={Surface.AccentPrimaryPressed} />
      <View style={styles.columns}>
        {columns.map((types) => (
          <View key={types[0]} style={styles.column}>
            {types.map((type) => (
              <Button key={type} text={type} onPress={() => callHapticFeedback(type)} style={styles.button} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20, marginTop: 24 },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  column: { gap: 10 },
  // Keep the buttons narrow, so that two columns fit on small phones.
  button: { paddingHorizontal: 12 },
});
