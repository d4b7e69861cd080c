import { View } from 'react-native';
import type { KeyHandlerProps } from './types';

/** A view that handles keys pressed inside it. On phones, this is a plain view. */
export const KeyHandler = ({ onKey: _, ...props }: KeyHandlerProps) => <View {...props} />;
