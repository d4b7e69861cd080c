import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import {
  EVENT_STATISTIC_INTERPOLATES,
  type FoldingSizes,
  fold,
  useFoldingStyle,
  useMeasuredHeight,
  useTransitionContext,
} from '../pieces/collapse';

export const TournamentName = observer(
  ({ name, numberOfLines }: { name: string; numberOfLines?: number }) => (
    <TextComponent
      text={name}
      size="s12"
      height="s"
      weightType="bold"
      position="left"
      color={useTokenSubTheme().Content.PermanentWhite}
      numberOfLines={numberOfLines}
    />
  ),
);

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
