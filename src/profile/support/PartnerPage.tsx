import { StyleSheet, View } from 'react-native';
import { FullScreenLoader } from '@/ui/loaders';
import { WebView } from '@/ui/web-view';
import { usePageLoading } from '@/ui/web-view/usePageLoading';

/** The background of other companies' web pages. Those without a background colour are designed for white. */
const PAGE_BACKGROUND = '#FFFFFF';

const keepPage = () => {};

interface PartnerPageProps {
  uri: string;
  /** Shows a loader while the web page is loading. */
  hasLoader?: boolean;
  isPrivate?: boolean;
}

/** Shows a web page of another company. */
export const PartnerPage = ({ uri, hasLoader = false, isPrivate = false }: PartnerPageProps) => {
  const [isLoading, endLoading] = usePageLoading();
  return (
    <View style={styles.container}>
      <WebView
        source={{ uri }}
        stepsBack
        isPrivate={isPrivate}
        allowsInlineMediaPlayback
        htmlBodyBgColor={PAGE_BACKGROUND}
        keepsPageColor
        setError={keepPage}
        onLoadEnd={endLoading}
        // In browsers, `keepsPageColor` has no effect. Add the white background here, but only when the page has loaded.
        // Otherwise, the screen would flash in the dark theme.
        style={!isLoading && styles.page}
      />
      {hasLoader && isLoading && <FullScreenLoader style={styles.loader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  page: { backgroundColor: PAGE_BACKGROUND },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
});
