import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { isReachable } from '@/platform/reach';
import { WebView } from '@/ui/web-view';
import { GameError } from './GameError';

interface VirtualGamesViewProps {
  /** Empty when the build has no address of the vendor. */
  source: string;
  backgroundColor: string;
}

/** A vendor's page, or that it can't be had. */
export const VirtualGamesView = ({ source, backgroundColor }: VirtualGamesViewProps) => {
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!source || hasFailed) return;
    let isAwaited = true;
    void isReachable(source).then((isThere) => {
      if (isAwaited && !isThere) setHasFailed(true);
    });
    return () => {
      isAwaited = false;
    };
  }, [source, hasFailed]);

  if (!source) return <GameError />;
  return (
    <View style={{ flex: 1 }}>
      {hasFailed ? (
        <GameError onRetry={() => setHasFailed(false)} />
      ) : (
        <WebView
          source={{ uri: source }}
          allowsInlineMediaPlayback
          htmlBodyBgColor={backgroundColor}
          setError={setHasFailed}
          style={{ backgroundColor }}
        />
      )}
    </View>
  );
};
