import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useInject } from '@/core/ioc';
import { IHitSlopServiceTid } from '@/core/services/hit-slop-service';
import { PressArea, type PressAreaProps } from '@/platform/press-area';
import { ScreenClosedContext } from './closed-screen';

export interface TouchableProps extends Omit<PressAreaProps, 'hitSlop'> {
  /** The drawn size where it is smaller than a finger: the touch area grows beyond it. */
  height?: number;
  width?: number;
  /** The feedback of what has no pressed colours of its own. */
  fades?: boolean;
}

/** What every control of the kit is pressed through. */
export const Touchable = ({
  height = Number.POSITIVE_INFINITY,
  width = Number.POSITIVE_INFINITY,
  fades = false,
  style,
  onPress,
  ...props
}: TouchableProps) => {
  const isScreenClosed = useContext(ScreenClosedContext);
  const { calculateHitSlop } = useInject(IHitSlopServiceTid);
  const [vertical, horizontal] = [calculateHitSlop(height), calculateHitSlop(width)];
  return (
    <PressArea
      {...props}
      onPress={
        onPress &&
        ((event) => {
          // A phone that is busy closing a screen still gives it the second half of a double tap.
          if (!isScreenClosed()) onPress(event);
        })
      }
      hitSlop={{ top: vertical, bottom: vertical, left: horizontal, right: horizontal }}
      style={(state) => [
        styles.area,
        typeof style === 'function' ? style(state) : style,
        fades && state.pressed && styles.pressed,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  // For browsers: a second quick press would select the text instead, and a ring on the edge itself isn't seen.
  area: { userSelect: 'none', outlineOffset: 2 },
  pressed: { opacity: 0.6 },
});
