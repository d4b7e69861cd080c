import type { KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { KeyAreaProps } from './types';

export const KeyArea = ({ onKey, ...props }: KeyAreaProps) => {
  const listeners = {
    // A key that was handled must not also scroll the page.
    onKeyDown: (event: KeyboardEvent) => onKey(event.key) && event.preventDefault(),
  };
  return <View {...props} {...listeners} />;
};
