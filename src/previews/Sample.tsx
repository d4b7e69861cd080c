import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextComponent, type TextComponentProps } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

export const doNothing = () => {};

/** A frame in the component gallery. It contains examples of one component. */
export const Sample = observer(({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[styles.frame, { borderColor: useTokenSubTheme().Content.Ghost }, style]}>{children}</View>
));

export const SampleTitle = ({ text }: Pick<TextComponentProps, 'text'>) => (
  <TextComponent text={text} size="m14" />
);

/** The title above a group of examples in the component gallery. */
export const GroupTitle = ({ text, position }: Pick<TextComponentProps, 'text' | 'position'>) => (
  <TextComponent text={text} size="l16" weightType="bold" position={position} />
);

interface RowProps extends PropsWithChildren {
  position?: 'left';
  style?: StyleProp<ViewStyle>;
}

export const Row = ({ position, style, children }: RowProps) => (
  <View style={[styles.row, position && styles.left, style]}>{children}</View>
);

const styles = StyleSheet.create({
  frame: {
    gap: 10,
    marginTop: 8,
    marginHorizontal: 8,
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 10 },
  left: { justifyContent: 'flex-start' },
});
