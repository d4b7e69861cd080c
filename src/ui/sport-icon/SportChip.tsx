import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { LayoutTheme } from '@/core/wire';
import type { DrawingProps } from '@/icons/frame';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, GlobalColors } from '@/ui/theme';
import { ISubThemeServiceTid } from '@/ui/theme/sub-theme-service';
import { Touchable } from '@/ui/touchable';
import { getColor } from './get-color';
import type { SportDrawing } from './sports-by-code';

export interface SportChipProps extends Omit<DrawingProps, 'style' | 'testID'> {
  Drawing: SportDrawing;
  code?: string;
  /** The sport's id, which determines the background colour. */
  name?: string | number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** True if the chip has a background while it is selected. */
  hasBackground?: boolean;
  title?: string;
}

export const SportChip = observer(
  ({ Drawing, code, name = 0, onPress, style, hasBackground, title, ...drawing }: SportChipProps) => {
    const theme = useInject(ISubThemeServiceTid).currentSubThemeSettled;
    const isActive = !!drawing.isActive;
    const hasOwnColor = hasBackground && theme === LayoutTheme.Light;
    const background = hasOwnColor
      ? (SPORTS_ICON_BACKGROUND_COLOR_MAP[name] ?? SPORTS_ICON_BACKGROUND_COLOR_MAP[0])
      : GlobalColors.$Base[80];
    return (
      <Touchable
        role="button"
        aria-label={title}
        aria-pressed={isActive}
        accessibilityState={{ selected: isActive }}
        height={HEIGHT}
        fades
        onPress={onPress}
        style={[
          styles.chip,
          style,
          { backgroundColor: isActive && hasBackground ? background : 'transparent' },
        ]}
      >
        <Drawing {...drawing} />
        {!!title && isActive && (
          <TextComponent
            withoutContainer
            text={title}
            size="m14"
            weightType="semibold"
            color={hasOwnColor ? colors.content.permanentWhite : getColor(code, theme).main}
            textStyle={styles.title}
          />
        )}
      </Touchable>
    );
  },
);

const HEIGHT = 40;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    padding: 8,
    borderRadius: 5,
  },
  title: { marginLeft: 5 },
});
