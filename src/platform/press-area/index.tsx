import { Pressable } from 'react-native';
import { LongPressable } from './long-press';
import type { PressAreaProps } from './types';

export type { PressAreaProps };

/**
 * Ignores a press if the area was disabled while the finger was down, for example because an odd was suspended at that
 * moment. Without this, phones would still call `onPress`.
 */
export const PressArea = ({ keepsFocus: _, coversFields, onPress, ...props }: PressAreaProps) => {
  const Area = props.onLongPress ? LongPressable : Pressable;
  return (
    <Area
      pointerEvents={coversFields ? 'box-only' : undefined}
      {...props}
      onPress={props.disabled ? undefined : onPress}
    />
  );
};
