import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { attendDialog } from '@/platform/dialog';

/** For a component that lies over the screen while it is drawn: the system's way back asks it to close. */
export const useDialog = (close: () => void) => {
  const view = useRef<View>(null);
  const closeLatest = useEffectEvent(close);
  useEffect(() => attendDialog(view.current, closeLatest), [closeLatest]);
  return view;
};
