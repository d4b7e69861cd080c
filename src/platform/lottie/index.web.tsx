import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { idle } from '../idle';
import type { LottiePlayerProps } from './types';

export type { AnimationHandle, AnimationSource } from './types';

const PAUSE = 2000;

/** Tried until it comes: the tabs have no icons without it. The first screen's odds are painted before them. */
const loadLibrary = async () => {
  await idle();
  while (true) {
    try {
      return await import('lottie-web/build/player/lottie_light');
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
    }
  }
};

/** Comes beside the app's own code, which doesn't wait for it. */
const library = loadLibrary();

/**
 * The library rests one frame before the end of a run, and a layer that ends on the last frame is gone there:
 * so a run ends a little less than a frame later, and rests just before its last frame.
 */
const REST_BEFORE_LAST = 0.99;

type Command = (animation: AnimationItem) => void;

export const LottiePlayer = ({
  ref,
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  style,
  onAnimationFinish,
}: LottiePlayerProps) => {
  const host = useRef<HTMLDivElement>(null);
  const animation = useRef<AnimationItem>(undefined);
  /** What was asked for before the library was there. */
  const lastCommand = useRef<Command>(undefined);
  const finish = useEffectEvent(() => onAnimationFinish?.());

  const run = (command: Command) => {
    if (animation.current) command(animation.current);
    else lastCommand.current = command;
  };

  useImperativeHandle(ref, () => ({
    play: (first, last) => run((item) => item.playSegments([first, last + REST_BEFORE_LAST], true)),
    reset: () =>
      run((item) => {
        item.setSegment(source.ip, source.op);
        item.goToAndStop(0, true);
      }),
  }));

  useEffect(() => {
    let isGone = false;
    library.then((module) => {
      if (isGone || !host.current) return;
      const item = module.default.loadAnimation({
        container: host.current,
        renderer: 'svg',
        // The library changes the data it is given, and would find parts that are used twice already changed.
        animationData: JSON.parse(JSON.stringify(source)),
        autoplay: false,
        loop,
      });
      item.setSpeed(speed);
      item.addEventListener('complete', finish);
      if (autoPlay) item.playSegments([source.ip, loop ? source.op : source.op + REST_BEFORE_LAST], true);
      lastCommand.current?.(item);
      lastCommand.current = undefined;
      animation.current = item;
    });
    return () => {
      isGone = true;
      animation.current?.destroy();
      animation.current = undefined;
    };
  }, [source, autoPlay, loop, speed]);

  return (
    <View style={style}>
      <div ref={host} aria-hidden style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
};
