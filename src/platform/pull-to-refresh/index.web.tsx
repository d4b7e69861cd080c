import { type TouchEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PullToRefreshProps } from './types';

const SIZE = 36;
/** How far the user must pull to refresh, in points. */
const LONG_PULL = 72;
const AT_REST = 12;

const isScrolled = (target: EventTarget, list: EventTarget) => {
  for (let node: Element | null = target as Element; node && node !== list; node = node.parentElement) {
    if (node.scrollTop > 0) return true;
  }
  return false;
};

/**
 * A spinner that follows the finger over the list. Without this, browsers reload the whole page after a pull, or do
 * nothing.
 */
export const PullToRefresh = ({
  isRefreshing,
  onRefresh,
  color,
  ground,
  style,
  children,
}: PullToRefreshProps) => {
  const start = useRef<{ x: number; y: number } | undefined>(undefined);
  const [pull, setPull] = useState(0);

  const listeners = {
    onTouchStart: ({ touches }: TouchEvent) => {
      const finger = touches[0];
      start.current = finger && touches.length === 1 ? { x: finger.clientX, y: finger.clientY } : undefined;
    },
    onTouchMove: ({ touches, target, currentTarget }: TouchEvent) => {
      const finger = touches[0];
      if (!start.current || !finger) return;
      const { clientX: x, clientY: y } = finger;
      if (pull === 0 && Math.abs(x - start.current.x) > Math.abs(y - start.current.y)) {
        start.current = undefined;
      } else if (isScrolled(target, currentTarget)) {
        // Until the list has reached its top, the finger only scrolls it. Only the distance after that counts as a pull
        // to refresh.
        start.current = { x, y };
        setPull(0);
      } else {
        setPull(Math.max(0, Math.min(y - start.current.y, 1.5 * LONG_PULL)));
      }
    },
    onTouchEnd: () => {
      if (pull >= LONG_PULL && !isRefreshing) onRefresh();
      setPull(0);
    },
    onTouchCancel: () => setPull(0),
  };

  const offset = isRefreshing ? AT_REST : pull / 2 - SIZE;
  return (
    // `listeners` handles touch events of the browser, which React Native's types don't include.
    <View {...(listeners as object)} style={[styles.frame, style]}>
      {children}
      {(isRefreshing || pull > 0) && (
        <View style={[styles.spinner, { backgroundColor: ground, transform: [{ translateY: offset }] }]}>
          <ActivityIndicator
            color={color}
            animating={isRefreshing || pull >= LONG_PULL}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});
