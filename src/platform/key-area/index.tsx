import { View } from 'react-native';
import type { KeyAreaProps } from './types';

/** A part of the screen that hears the keys pressed inside it. On a phone there are none. */
export const KeyArea = ({ onKey: _, ...props }: KeyAreaProps) => <View {...props} />;
