import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useInject } from '@/core/ioc';
import { Path, Svg } from '@/platform/svg';
import { IBootScreenVMTid } from './boot-screen-vm';
import { drawRing } from './ring';

export const ShapeConfig = { duration: 550 };
const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The animation at the end of the app's start: the ring of the logo grows until its hole is larger than the screen. */
export const BootShape = () => {
  const { shapesCoordinates, bootAnimationComplete } = useInject(IBootScreenVMTid);
  const { scale, shift, viewBox } = shapesCoordinates;
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.value = withTiming(1, ShapeConfig, (finished) => {
      if (finished) scheduleOnRN(bootAnimationComplete);
    });
  }, [progress, bootAnimationComplete]);

  const animatedProps = useAnimatedProps(() => ({
    d: drawRing(1 + (scale - 1) * progress.value, shift.x * progress.value, shift.y * progress.value),
  }));

  return (
    <Svg style={[styles.cover]} viewBox={viewBox}>
      <AnimatedPath animatedProps={animatedProps} fill="#fff" fillRule="evenodd" />
    </Svg>
  );
};

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill } });
