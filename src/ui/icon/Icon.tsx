import { type PressableProps, View, type ViewProps } from 'react-native';
import type { DrawingProps } from '@/icons/frame';
import { Touchable } from '../touchable';
import { ICON_MAP, type IconName } from './icon-map';

type PressProps = Pick<PressableProps, 'onPress' | 'onPressIn' | 'onPressOut'>;

/** An icon that can be pressed requires a label for screen readers. */
type Pressing =
  | (PressProps & { accessibilityLabel: string })
  | ({ [Name in keyof PressProps]?: undefined } & { accessibilityLabel?: undefined });

export type IconProps = { name: IconName } & Omit<DrawingProps, 'style' | 'testID'> &
  Pick<ViewProps, 'style' | 'testID'> &
  Pressing;

/** The width and height of the touch area of icons without a `size`. Most icons are drawn this large. */
const DESIGN_SIZE = 24;

export const Icon = (props: IconProps) => {
  const { name, onPress, onPressIn, onPressOut, accessibilityLabel, style, testID, ...drawing } = props;
  const Drawing = ICON_MAP[name];
  const drawn = <Drawing {...drawing} />;
  const iconProps = { style, testID };
  if (!onPress && !onPressIn && !onPressOut) return <View {...iconProps}>{drawn}</View>;
  const size = drawing.size || DESIGN_SIZE;
  return (
    <Touchable
      {...iconProps}
      {...{ onPress, onPressIn, onPressOut }}
      role="button"
      aria-label={accessibilityLabel}
      height={size}
      width={size}
      fades
    >
      {drawn}
    </Touchable>
  );
};
