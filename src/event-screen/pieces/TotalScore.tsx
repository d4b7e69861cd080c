import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { usePreviousOrCurrent } from '@/core/hooks/usePrevious';
import { readTogether } from '@/platform/read-together';
import { limitLines, textLimit } from '@/platform/text';
import { TextComponent } from '@/ui/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { defaultTiming } from '@/ui/theme/motion';
import { type FoldingSizes, useFoldingStyle } from './useFoldingStyle';

const narrowCell = { width: [32, 28], height: [32, 28] } satisfies FoldingSizes;
const wideCell = { width: [48, 42], height: [32, 28] } satisfies FoldingSizes;
const digits: FoldingSizes = { scale: [1, 16 / 20] };

/** Returns an animation that enlarges a new score for a moment. */
const useScoreAnimation = (score: number) => {
  const scale = useSharedValue(1);
  const previous = usePreviousOrCurrent(score);
  useEffect(() => {
    if (score === previous) return;
    scale.value = withSequence(withTiming(1.5, { duration: 150 }), withTiming(1, defaultTiming));
  }, [scale, score, previous]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
};

const ScoreCell = observer(({ score }: { score: number }) => {
  const styles = getStyleTotalScore(useTokenSubTheme());
  const cell = score < 100 ? narrowCell : wideCell;
  return (
    <View style={[styles.slot, { width: cell.width[0] }]}>
      <Animated.View style={[styles.scoreItemContainer, useFoldingStyle(cell)]}>
        <Animated.View style={useScoreAnimation(score)}>
          <Animated.Text {...textLimit} style={[limitLines(styles.score), useFoldingStyle(digits)]}>
            {score}
          </Animated.Text>
        </Animated.View>
      </Animated.View>
    </View>
  );
});

export const TotalScore = observer(({ score: [home, away] }: { score: readonly [number, number] }) => {
  const tokens = useTokenSubTheme();
  return (
    <View {...readTogether} style={getStyleTotalScore(tokens).scoreContainer}>
      <ScoreCell score={home} />
      <TextComponent
        withoutContainer
        text=":"
        size="xl20"
        weightType="bold"
        color={tokens.Content.TransparentSecondary}
      />
      <ScoreCell score={away} />
    </View>
  );
});

const getStyleTotalScore = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  scoreContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    // The negative margins give more room to scores with three digits. Otherwise, these would push the team logos away
    // from the team names on narrow phones.
    marginHorizontal: -8,
  },
  slot: { alignItems: 'center' },
  scoreItemContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentPrimary,
  },
  score: {
    fontSize: fonts.size.xl,
    lineHeight: 28,
    fontWeight: fonts.weight.bold,
    fontVariant: ['tabular-nums'],
    color: Content.PermanentWhite,
  },
}));
