import type Hls from 'hls.js';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { onReturn } from '../app-return';
import { RETRY_AFTER, type VideoPlayerProps } from './types';

const resume = (stream: Hls, source: string) => {
  if (stream.levels.length > 0 && stream.url === source) stream.startLoad();
  else stream.loadSource(source);
};

/** In segments. Whoever comes back from a sleep is that far behind the match, and sees it as it is now. */
const LONGEST_DELAY = 10;

/** For browsers that know films but no streams. Returns what ends it. */
const streamInto = (video: HTMLVideoElement, getSource: () => string) => {
  let isGone = false;
  let stream: Hls | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  import('hls.js').then(
    ({ default: Library }) => {
      if (isGone || !Library.isSupported()) return;
      const created = new Library({ liveMaxLatencyDurationCount: LONGEST_DELAY });
      stream = created;
      // Its own tries end after some seconds, an outage may last longer.
      created.on(Library.Events.ERROR, (_, { fatal, type }) => {
        if (!fatal) return;
        if (type === Library.ErrorTypes.MEDIA_ERROR) created.recoverMediaError();
        else retry = setTimeout(() => resume(created, getSource()), RETRY_AFTER);
      });
      created.loadSource(getSource());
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
  const latest = useRef(source);
  useEffect(() => {
    latest.current = source;
  }, [source]);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    let stoppedAt = 0;
    // What loads the film anew starts it too, unless the user has stopped it.
    element.onplay = () => {
      element.autoplay = true;
    };
    element.onpause = () => {
      stoppedAt = Date.now();
      element.autoplay = element.ended || element.readyState === element.HAVE_NOTHING;
    };
    if (!element.canPlayType('application/vnd.apple.mpegurl'))
      return streamInto(element, () => latest.current);
    const load = () => {
      element.src = latest.current;
    };
    load();
    let retry: ReturnType<typeof setTimeout> | undefined;
    element.onerror = () => {
      retry = setTimeout(load, RETRY_AFTER);
    };
    // Where the system has stopped the film, it would go on from there.
    const stopWatching = onReturn(({ cause, since }) => {
      if (cause === 'offline') return;
      if (stoppedAt >= since) element.autoplay = true;
      if (element.paused) load();
    });
    return () => {
      stopWatching();
      element.onerror = null;
      clearTimeout(retry);
      element.removeAttribute('src');
    };
  }, []);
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
