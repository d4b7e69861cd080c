import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { getEventBetradarSourceId } from '@/sports-data/events/utils/event-outcomes';
import { GlobalColors } from '@/ui/theme';
import { fold, useTransitionContext } from '../pieces/collapse';
import { type PageEvent, useEventField } from '../pieces/event-fields';
import { TRACKER_ID, writeTrackerScript } from './tracker-script';
import { WidgetView } from './WidgetView';

const UNKNOWN_HEIGHT = 300;
const SPACE_BELOW = 10;
/** The greatest share of the screen's height that the live tracker, an animation of the match, may fill. */
const MAX_SCREEN_SHARE = 3 / 4;
const FOLDED_HEIGHT = 43;

export const EventBannerLiveTracker = ({ event }: { event: PageEvent }) => {
  const script = writeTrackerScript(getEventBetradarSourceId(useEventField(event.id, 'sources')));
  const [trackerHeight, setTrackerHeight] = useState(UNKNOWN_HEIGHT);
  const window = useWindowDimensions();
  // The live tracker is a web page with an animation of the match. Limit its height, so that the markets below stay
  // visible.
  const height = Math.min(trackerHeight, MAX_SCREEN_SHARE * window.height) + SPACE_BELOW;
  const { transition } = useTransitionContext();
  const folding = useAnimatedStyle(
    () => ({ height: fold(transition.value, height, height, FOLDED_HEIGHT) }),
    [height],
  );
  return (
    <Animated.View style={[styles.banner, folding]}>
      <WidgetView
        containerId={TRACKER_ID}
        injectedJavaScriptBeforeContentLoaded={script}
        injectedJS={script}
        onMessage={({ nativeEvent }) => {
          const reported = Number(nativeEvent.data);
          if (reported > 0) setTrackerHeight(reported);
        }}
        scrollEnabled={false}
        // Keep the live tracker (a web page that shows the match) at its full height while the header collapses. Each
        // change of its height would make the browser calculate the page's layout again.
        style={{ minHeight: height }}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ banner: { overflow: 'hidden', backgroundColor: GlobalColors.$Base[0] } });
