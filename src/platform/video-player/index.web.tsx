import type Hls from 'hls.js';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './types';

/** For browsers that know films but no streams. Returns what ends it. */
const streamInto = (video: HTMLVideoElement, source: string) => {
  let isGone = false;
  let stream: Hls | undefined;
  import('hls.js').then(
    ({ default: Library }) => {
      if (isGone || !Library.isSupported()) return;
      stream = new Library();
      stream.loadSource(source);
      stream.attachMedia(video);
    },
    () => {},
  );
  return () => {
    isGone = true;
    stream?.destroy();
  };
};

export const VideoPlayer = ({ source, poster, style }: VideoPlayerProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const element = video.current;
    if (!element) return;
    if (!element.canPlayType('application/vnd.apple.mpegurl')) return streamInto(element, source);
    element.src = source;
    return () => element.removeAttribute('src');
  }, [source]);
  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: broadcasts have none */}
      <video
        ref={video}
        poster={poster}
        controls
        autoPlay
        playsInline
        style={{ position: 'absolute', width: '100%', height: '100%' }}
      />
    </View>
  );
};
