import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TextComponent } from '@/ui/text';
import { colors, makeSubThemeTable, useSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface LinkProps {
  label: string;
  onPress?: () => void;
  /** `left` and `right` draw icons beside the label and receive the colour of the link. */
  left?: (color: string) => ReactNode;
  right?: (color: string) => ReactNode;
}

export const Link = observer(({ label, onPress, left, right }: LinkProps) => {
  const { color } = useSubTheme(subThemeLink);
  return (
    <Touchable role="link" height={LINE_HEIGHT} fades onPress={onPress} style={styles.row}>
      {left?.(color)}
      <TextComponent
        text={label}
        size="s12"
        weightType="semibold"
        height="s"
        color={color}
        textStyle={styles.label}
        withoutContainer
      />
      {right?.(color)}
    </Touchable>
  );
});

const LINE_HEIGHT = 16;

const subThemeLink = makeSubThemeTable<{ color: string }>(
  { color: colors.content.light },
  { color: colors.content.lightDark },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, textAlign: 'left' },
});
