import { useContext, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { canBeFramed, isReachable } from '@/platform/address-check';
import { AboveNavigationBar } from '@/ui/screen/AboveNavigationBar';
import { WebView } from '@/ui/web-view';
import { GameError } from './GameError';
import { ReopenContext } from './reopening';

interface VirtualGamesViewProps {
  /** The address of a web page with one or more games. Empty if the app's settings don't contain it. */
  source: string;
  backgroundColor: string;
}

/**
 * Browsers report a page as loaded even if they show an error page instead. If the server turns out to be unreachable
 * within this time after the report, the page is such an error page.
 */
const MAX_TIME_DIFFERENCE_MS = 1000;

const VendorPage = ({
  source,
  backgroundColor,
  setError,
}: VirtualGamesViewProps & { setError: (hasFailed: boolean) => void }) => {
  const loadedAt = useRef(Number.POSITIVE_INFINITY);
  const [, reopen] = useContext(ReopenContext);

  useEffect(() => {
    let isMounted = true;
    const checkAddress = async () => {
      if (await isReachable(source)) return;
      // If the page loaded long before its server became unreachable, a game is running, perhaps with a bet. Don't
      // replace the game by an error.
      const isGameRunning = () => Date.now() > loadedAt.current + MAX_TIME_DIFFERENCE_MS;
      if (isGameRunning() || ((await canBeFramed(source)) ?? isGameRunning())) return;
      if (isMounted) setError(true);
    };
    void checkAddress();
    return () => {
      isMounted = false;
    };
  }, [source, setError]);

  return (
    <AboveNavigationBar>
      <WebView
        source={{ uri: source }}
        stepsBack
        closesByLink
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        htmlBodyBgColor={backgroundColor}
        setError={setError}
        onRestart={reopen}
        onLoadEnd={() => {
          loadedAt.current = Math.min(loadedAt.current, Date.now());
        }}
        style={{ backgroundColor }}
      />
    </AboveNavigationBar>
  );
};

/** Shows the web page of a game, or an error if the page can't be loaded. */
export const VirtualGamesView = (props: VirtualGamesViewProps) => {
  const [hasFailed, setHasFailed] = useState(false);
  const [, reopen] = useContext(ReopenContext);
  if (!props.source) return <GameError />;
  return (
    <View style={{ flex: 1 }}>
      {hasFailed ? <GameError onRetry={reopen} /> : <VendorPage {...props} setError={setHasFailed} />}
    </View>
  );
};
