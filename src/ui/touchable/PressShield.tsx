import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pageSplash } from '@/platform/page-splash';
import { PressArea } from '@/platform/press-area';
import { defaultTiming } from '@/ui/theme/motion';

interface PressShieldProps {
  duration?: number;
  /** A press on it leaves the focus where it is. */
  keepsFocus?: boolean;
  /** What such a press was meant for. */
  onPress?: () => void;
}

/**
 * Lies over what has just come over the screen, its ground included. A press that comes so soon was meant for what lay
 * there before: it may be the second half of a double tap. Under the page's splash there was nothing to press.
 */
export const PressShield = ({
  duration = defaultTiming.duration,
  keepsFocus = false,
  onPress,
}: PressShieldProps) => {
  const [isOver, setIsOver] = useState(() => !!pageSplash?.isShown());
  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setIsOver(true), duration);
    return () => clearTimeout(timer);
  }, [isOver, duration]);
  if (isOver) return null;
  if (keepsFocus)
    return <PressArea accessible={false} tabIndex={-1} keepsFocus onPress={onPress} style={styles.shield} />;
  // Phones leave out a view that shows nothing, unless they are told not to.
  return <View collapsable={false} style={styles.shield} />;
};

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 2 } });
