import { Pressable } from 'react-native';
import type { PressAreaProps } from './types';

export type { PressAreaProps };

export const PressArea = ({ keepsFocus: _, ...props }: PressAreaProps) => <Pressable {...props} />;
