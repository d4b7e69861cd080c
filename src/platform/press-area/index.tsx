import { Pressable } from 'react-native';
import type { PressAreaProps } from './types';

export type { PressAreaProps };

export const PressArea = ({ keepsFocus: _, coversFields, ...props }: PressAreaProps) => (
  <Pressable pointerEvents={coversFields ? 'box-only' : undefined} {...props} />
);
