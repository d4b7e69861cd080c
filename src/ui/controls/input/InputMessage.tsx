import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/platform/announcement';
import { Text } from '@/platform/text';
import { Icon } from '@/ui/icon';
import { colors, fonts, useTokenSubTheme } from '@/ui/theme';

interface InputMessageProps {
  message?: string;
  /** True to show the message in red. */
  isError: boolean;
  /** True if phones announce the message. By default, they announce red messages. */
  isAnnounced?: boolean;
}

/**
 * A message below a field. Render this without a message, too, if the message may appear later, because screen readers
 * only announce changes of an element that existed before.
 */
export const InputMessage = observer(({ message, isError, isAnnounced = isError }: InputMessageProps) => {
  useAnnouncement(isAnnounced ? message : undefined);
  const { Secondary } = useTokenSubTheme().Content;
  if (!message) return <View aria-live="polite" />;
  const color = isError ? colors.red[50] : Secondary;
  return (
    <View style={styles.row} aria-live="polite">
      <Icon name="InputInfo" size={16} isError={isError} color={color} />
      <Text style={[styles.text, { color }]}>{message}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginTop: 6 },
  text: { flexShrink: 1, fontSize: fonts.size.s, lineHeight: 16, fontWeight: fonts.weight.normal },
});
