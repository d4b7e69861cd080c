import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { namesOf } from '@/core/utils/names-of';
import { TextComponent } from '@/ui/text';
import { colors, GlobalColors, useTokenSubTheme } from '@/ui/theme';

export const ECounter = namesOf('PRIMARY', 'SECONDARY');
export type ECounter = keyof typeof ECounter;

interface CounterProps {
  type: ECounter;
  /** Without a value, the counter is a dot. */
  value?: number | string | null;
}

export const Counter = observer(({ type, value }: CounterProps) => {
  const { Surface, Content } = useTokenSubTheme();
  const [backgroundColor, color] =
    type === ECounter.PRIMARY
      ? [GlobalColors.Red[50], colors.content.permanentWhite]
      : [Surface.ShadowPrimary, Content.Secondary];
  if (value === null || value === undefined) return <View style={[styles.dot, { backgroundColor }]} />;
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <TextComponent text={value} size="s12" height="s" weightType="normal" color={color} />
    </View>
  );
});

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 16 },
  pill: { minWidth: 16, paddingHorizontal: 4, borderRadius: 8 },
});
