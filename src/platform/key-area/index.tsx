import { View } from 'react-native';
import type { KeyAreaProps } from './types';

/** A view that handles keys pressed inside it. On phones, this is a plain view. */
export const KeyArea = ({ onKey: _, ...props }: KeyAreaProps) => <View {...props} />;
