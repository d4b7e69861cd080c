import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInject } from '@/core/ioc';
import { LayoutTheme } from '@/core/wire';
import type { DrawingProps } from '@/icons/frame';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP } from '../icon';
import { TextComponent } from '../text';
import { colors, GlobalColors } from '../theme';
import { ISubThemeServiceTid } from '../theme/sub-theme-service';
import { Touchable } from '../touchable';
import { getColor } from './get-color';
import { SPORTS_ICON_MAP_BY_CODE, type SportDrawing } from './sports-by-code';

interface SportChipProps extends Omit<DrawingProps, 'style' | 'testID'> {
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

const SportChip = observer(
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

type SportIconProps = Omit<SportChipProps, 'Drawing' | 'onPress'> & Partial<Pick<SportChipProps, 'onPress'>>;

/** The icon of a sport by its code. With `onPress`, it becomes a chip with a background and a title. */
export const SportIcon = ({ onPress, ...props }: SportIconProps) => {
  const Drawing = SPORTS_ICON_MAP_BY_CODE[props.code ?? ''] ?? SPORTS_ICON_MAP_BY_CODE.SportUnknown;
  if (onPress) return <SportChip {...props} onPress={onPress} Drawing={Drawing} />;
  const { code, name, style, hasBackground, title, ...drawing } = props;
  return (
    <View style={style}>
      <Drawing {...drawing} />
    </View>
  );
};
