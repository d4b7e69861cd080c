import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RETRY_AFTER, type VideoPlayerProps } from './types';

/** Plays at once, with the system's own controls. */
export const VideoPlayer = ({ source, poster, style }: VideoPlayerProps) => {
  const [hasBegun, setHasBegun] = useState(false);
  const player = useVideoPlayer({ uri: source, contentType: 'hls' }, (created) => created.play());
  useEffect(() => {
    let retry: ReturnType<typeof setTimeout> | undefined;
    const watcher = player.addListener('statusChange', ({ status }) => {
      if (status !== 'error') return;
      retry = setTimeout(async () => {
        await player.replaceAsync({ uri: source, contentType: 'hls' });
        player.play();
      }, RETRY_AFTER);
    });
    return () => {
      watcher.remove();
      clearTimeout(retry);
    };
  }, [player, source]);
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
