import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Text, useTextScale } from '@/platform/text';
import { getCompetitorsNames } from '@/sports-data/vocabulary/competitors';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import {
  EVENT_STATISTIC_INTERPOLATES,
  EventStatisticsCompetitorNameDefaultHeight,
  type FoldingSizes,
  fold,
  useFoldingStyle,
  type useMeasuredHeight,
  useTransitionContext,
} from '../../pieces/collapse';
import { useEventSides } from '../../pieces/event-fields';

const LINE_HEIGHT = 20;

/**
 * Moves the competitors' names up by 1.5 points while the header collapses, because the height of their row shrinks to
 * slightly less than a line of text.
 */
const lift: FoldingSizes = { translateY: [0, -1.5] };
/**
 * While the user scrolls by this distance, the full names fade out and the shortened names fade in. The distance is
 * short, so that users hardly see both at the same time.
 */
const SWAP_DISTANCE = 20;

const getShortNamesOpacity = (offset: number) => {
  'worklet';
  return fold(offset - (EVENT_STATISTIC_INTERPOLATES - SWAP_DISTANCE), SWAP_DISTANCE, 0, 1);
};

const Names = observer(({ eventId, numberOfLines }: { eventId: number; numberOfLines: number }) => {
  const styles = getStyleCompetitorNames(useTokenSubTheme());
  const { homeCompetitors, awayCompetitors } = useEventSides(eventId);
  return (
    <View style={styles.names}>
      <Text numberOfLines={numberOfLines} style={styles.name}>
        {getCompetitorsNames(homeCompetitors)}
      </Text>
      <Text numberOfLines={numberOfLines} style={styles.name}>
        {getCompetitorsNames(awayCompetitors)}
      </Text>
    </View>
  );
});

interface CompetitorNamesProps {
  eventId: number;
  openHeight: ReturnType<typeof useMeasuredHeight>;
}

/**
 * The competitors' names in the header of a match page. The header shrinks while the user scrolls down, and long names
 * are then cut off after one line.
 */
export const CompetitorNames = observer(({ eventId, openHeight }: CompetitorNamesProps) => {
  const styles = getStyleCompetitorNames(useTokenSubTheme());
  const [isWrapped, setIsWrapped] = useState(false);
  const { transition } = useTransitionContext();
  const { height } = openHeight;
  const textScale = useTextScale();
  const row = useAnimatedStyle(() => {
    if (height.value === undefined) return {};
    const folded = EventStatisticsCompetitorNameDefaultHeight * textScale;
    return { height: fold(transition.value, EVENT_STATISTIC_INTERPOLATES, height.value, folded) };
  });

  const measure = (event: LayoutChangeEvent) => {
    openHeight.onLayout(event);
    setIsWrapped(event.nativeEvent.layout.height > LINE_HEIGHT * textScale + 1);
  };

  const short = useAnimatedStyle(() => ({ opacity: getShortNamesOpacity(transition.value) }));
  const whole = useAnimatedStyle(() => ({
    opacity: isWrapped ? 1 - getShortNamesOpacity(transition.value) : 1,
  }));
  return (
    <Animated.View style={[styles.row, row]}>
      <Animated.View style={useFoldingStyle(lift)}>
        <Animated.View style={whole} onLayout={measure}>
          <Names eventId={eventId} numberOfLines={4} />
        </Animated.View>
        {isWrapped && (
          <Animated.View aria-hidden style={[styles.over, short]}>
            <Names eventId={eventId} numberOfLines={1} />
          </Animated.View>
        )}
      </Animated.View>
    </Animated.View>
  );
});

const getStyleCompetitorNames = makeStyleSheetFromTheme(({ Content }) => ({
  row: { marginTop: 8, marginHorizontal: 6, overflow: 'hidden' },
  over: { position: 'absolute', left: 0, right: 0 },
  names: { flexDirection: 'row', justifyContent: 'space-between' },
  name: {
    width: 132,
    textAlign: 'center',
    fontSize: fonts.size.m,
    lineHeight: LINE_HEIGHT,
    fontWeight: fonts.weight.bold,
    color: Content.PermanentWhite,
  },
}));
