import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid, mapScreenPropsToProps } from '@/core/navigation';
import { hideFromScreenReaders } from '@/platform/hide-from-readers';
import { StoriesPlayerItem } from './StoriesPlayerItem';
import { getPlayedGroups } from './stories-data';

/**
 * Returns how far a group of stories is moved to the right, in multiples of the window's width. Later groups wait
 * outside the window. The current group covers the earlier ones.
 */
const getOffset = (index: number, activeIndex: number) => {
  if (index === activeIndex) return 0;
  return index < activeIndex ? -0.25 : 1;
};

const AnimatedContainer = ({
  index,
  activeIndex,
  children,
}: PropsWithChildren<{ index: number; activeIndex: number }>) => {
  const { width } = useWindowDimensions();
  const target = getOffset(index, activeIndex);
  const offset = useSharedValue(target);
  useEffect(() => {
    if (offset.value !== target) offset.value = withTiming(target);
  }, [offset, target]);
  const groupStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value * width }] }), [width]);
  return (
    <Animated.View
      {...hideFromScreenReaders(index !== activeIndex)}
      style={[StyleSheet.absoluteFill, groupStyle, index !== activeIndex && styles.resting]}
    >
      {children}
    </Animated.View>
  );
};

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    StoriesPlayer: { id?: number };
  }
}

/** Plays a group of stories, and then all groups after it. */
const StoriesPlayer = ({ id }: { id?: number }) => {
  const { goBack } = useInject(INavigationServiceTid);
  const [groups] = useState(() => getPlayedGroups(id));
  const [activeIndex, setActiveIndex] = useState(0);
  const next = () => {
    if (activeIndex + 1 < groups.length) setActiveIndex(activeIndex + 1);
    else goBack();
  };
  const prev = () => {
    if (activeIndex === 0) return false;
    setActiveIndex(activeIndex - 1);
    return true;
  };
  return (
    <View style={styles.player} testID="stories.player">
      {groups.map((group, index) => (
        <AnimatedContainer key={group.id} index={index} activeIndex={activeIndex}>
          <StoriesPlayerItem group={group} isActive={index === activeIndex} next={next} prev={prev} />
        </AnimatedContainer>
      ))}
    </View>
  );
};

export const StoriesPlayerScreen = mapScreenPropsToProps(StoriesPlayer);

const styles = StyleSheet.create({
  player: { flex: 1, overflow: 'hidden' },
  resting: { pointerEvents: 'none' },
});
