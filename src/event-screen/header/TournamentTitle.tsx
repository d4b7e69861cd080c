import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { EVENT_STATISTIC_INTERPOLATES } from '../collapse/constants';
import { fold } from '../collapse/fold';
import { useTransitionContext } from '../collapse/transition';
import { type FoldingSizes, useFoldingStyle } from '../pieces/useFoldingStyle';
import { useMeasuredHeight } from '../pieces/useMeasuredHeight';
import { TournamentName } from './TournamentName';

const block: FoldingSizes = { opacity: [1, 0], marginTop: [10, 0], marginBottom: [8, 0] };

/**
 * The tournament's name in the expanded header. It disappears when the header collapses, because the top row of the
 * header then shows the name.
 */
export const TournamentTitle = ({ name }: { name: string }) => {
  const { transition } = useTransitionContext();
  const { height, onLayout } = useMeasuredHeight();
  const fromHeight = useAnimatedStyle(() =>
    height.value === undefined
      ? {}
      : { height: fold(transition.value, EVENT_STATISTIC_INTERPOLATES, height.value, 0) },
  );
  return (
    <Animated.View style={[styles.block, useFoldingStyle(block), fromHeight]}>
      <View onLayout={onLayout}>
        <TournamentName name={name} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ block: { marginHorizontal: 16 } });
