import type Hls from 'hls.js';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { RETRY_AFTER, type VideoPlayerProps } from './types';

const resume = (stream: Hls, source: string) => {
  if (stream.levels.length > 0) stream.startLoad();
  else stream.loadSource(source);
};

/** For browsers that know films but no streams. Returns what ends it. */
const streamInto = (video: HTMLVideoElement, source: string) => {
  let isGone = false;
  let stream: Hls | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  import('hls.js').then(
    ({ default: Library }) => {
      if (isGone || !Library.isSupported()) return;
      const created = new Library();
      stream = created;
      // Its own tries end after some seconds, an outage may last longer.
      created.on(Library.Events.ERROR, (_, { fatal, type }) => {
        if (!fatal) return;
        if (type === Library.ErrorTypes.MEDIA_ERROR) created.recoverMediaError();
        else retry = setTimeout(() => resume(created, source), RETRY_AFTER);
      });
      created.loadSource(source);
      created.attachMedia(video);
    },
    () => {},
  );
  return () => {
    isGone = true;
    clearTimeout(retry);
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
    let retry: ReturnType<typeof setTimeout> | undefined;
    element.onerror = () => {
      retry = setTimeout(() => element.load(), RETRY_AFTER);
    };
    return () => {
      element.onerror = null;
      clearTimeout(retry);
      element.removeAttribute('src');
    };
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
