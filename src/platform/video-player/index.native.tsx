import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';
import { RETRY_AFTER, type VideoPlayerProps } from './types';

const toSource = (uri: string) => ({ uri, contentType: 'hls' }) as const;

/** In milliseconds. A film that the system stops, or a failure, stops at that very time; earlier or later the user did. */
const AT_ONCE = 1000;

/** Plays at once, with the system's own controls. */
export const VideoPlayer = ({ source, poster, style }: VideoPlayerProps) => {
  const [hasBegun, setHasBegun] = useState(false);
  // A new address makes a new player.
  const [first] = useState(source);
  const player = useVideoPlayer(toSource(first), (created) => created.play());
  const latest = useRef(source);
  useEffect(() => {
    latest.current = source;
  }, [source]);

  useEffect(() => {
    // One that stops for want of data isn't ready.
    let stoppedAt: number | undefined;
    const stops = player.addListener('playingChange', ({ isPlaying }) => {
      stoppedAt = !isPlaying && player.status === 'readyToPlay' ? Date.now() : undefined;
    });
    /** What the user has stopped, he starts himself, and sees the match as it is then. */
    const loadAnew = async (interruptedAt: number) => {
      const isStopped = stoppedAt !== undefined && Math.abs(stoppedAt - interruptedAt) > AT_ONCE;
      if (!isStopped) stoppedAt = undefined;
      await player.replaceAsync(toSource(latest.current));
      if (!isStopped) player.play();
    };
    let retry: ReturnType<typeof setTimeout> | undefined;
    const failures = player.addListener('statusChange', ({ status }) => {
      clearTimeout(retry);
      if (status === 'error') retry = setTimeout(loadAnew, RETRY_AFTER, Date.now());
    });
    // The system stops the film of a hidden app, and would go on from there. Android's full screen counts as hidden,
    // too, but its film goes on.
    let hiddenAt = AppState.currentState === 'background' ? Date.now() : undefined;
    const sight = AppState.addEventListener('change', (state) => {
      if (state === 'active' && hiddenAt !== undefined && !player.playing) void loadAnew(hiddenAt);
      if (state !== 'inactive') hiddenAt = state === 'background' ? Date.now() : undefined;
    });
    return () => {
      stops.remove();
      failures.remove();
      sight.remove();
      clearTimeout(retry);
    };
  }, [player]);
  return (
    <View style={style}>
      <VideoView
        player={player}
        onFirstFrameRender={() => setHasBegun(true)}
        style={StyleSheet.absoluteFill}
      />
      {!!poster && !hasBegun && <Image source={{ uri: poster }} resizeMode="contain" style={styles.poster} />}
    </View>
  );
};

const styles = StyleSheet.create({ poster: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
