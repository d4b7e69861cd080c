import { Pressable } from 'react-native';
import type { PressAreaProps } from './types';

export type { PressAreaProps };

/** A phone would press what was disabled under the finger, such as an odd that is suspended at that moment. */
export const PressArea = ({ keepsFocus: _, coversFields, onPress, ...props }: PressAreaProps) => (
  <Pressable
    pointerEvents={coversFields ? 'box-only' : undefined}
    {...props}
    onPress={props.disabled ? undefined : onPress}
  />
);
