import { useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';

export const StoriesPlayerItemConst = { animationDuration: 10_000 };

const timing = {
  duration: StoriesPlayerItemConst.animationDuration,
  easing: Easing.linear,
  // It tells the time: without motion all stories would be over at once.
  reduceMotion: ReduceMotion.Never,
};

interface StoryRunOptions {
  count: number;
  isActive: boolean;
  next: () => void;
  /** Whether there was an earlier group. */
  prev: () => boolean;
}

/** Shows a group's stories one after the other while the group is active. */
export const useStoryRun = ({ count, isActive, next, prev }: StoryRunOptions) => {
  const progress = useSharedValue(0);
  // Each run is a record of its own, so that the same story can begin again.
  const [run, setRun] = useState({ current: 0 });
  const { current } = run;

  const show = (story: number) => {
    cancelAnimation(progress);
    progress.value = 0;
    setRun({ current: story });
  };
  const goOn = () => (current + 1 < count ? show(current + 1) : next());
  const goBack = () => {
    if (current > 0) return show(current - 1);
    const hasEarlier = prev();
    if (hasEarlier) progress.value = 0;
    else show(0);
  };

  // A tap may have gone on before the end of its run is told.
  const handleEnd = useEffectEvent((ended: typeof run) => {
    if (isActive && ended === run) goOn();
  });

  useEffect(() => {
    if (!isActive) return;
    const tellEnd = () => handleEnd(run);
    const fill = withTiming(1, timing, (hasFinished) => {
      if (hasFinished) scheduleOnRN(tellEnd);
    });
    // By itself it would end at once where the bar is full already: in a group that was shown to its end.
    progress.value = withDelay(0, fill, ReduceMotion.Never);
    return () => cancelAnimation(progress);
  }, [isActive, run, progress, handleEnd]);

  return { current, progress, goOn, goBack };
};
