import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef, useState } from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';
import { RETRY_AFTER, type VideoPlayerProps } from './types';

const toSource = (uri: string) => ({ uri, contentType: 'hls' }) as const;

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
    const playAnew = async () => {
      await player.replaceAsync(toSource(latest.current));
      player.play();
    };
    let retry: ReturnType<typeof setTimeout> | undefined;
    const failures = player.addListener('statusChange', ({ status }) => {
      clearTimeout(retry);
      if (status === 'error') retry = setTimeout(playAnew, RETRY_AFTER);
    });
    // The system stops the film of a hidden app, and would go on from there. Android's full screen counts as hidden,
    // too, but its film goes on.
    let wasHidden = AppState.currentState === 'background';
    const sight = AppState.addEventListener('change', (state) => {
      if (state === 'active' && wasHidden && !player.playing) void playAnew();
      if (state !== 'inactive') wasHidden = state === 'background';
    });
    return () => {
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
